import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { FileList } from '../file-list';

@Component({
  selector: 'app-file-list-1',
  imports: [FileList],
  template: `
    <app-file-list [page]="this" />
  `,
})
export default class Filelist1Page extends TermListPage {}
