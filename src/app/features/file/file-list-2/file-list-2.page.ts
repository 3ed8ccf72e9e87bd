import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { FileList } from '../file-list';

@Component({
  selector: 'app-file-list-2',
  imports: [FileList],
  template: `
    <app-file-list [page]="this" bare />
  `,
})
export default class Filelist2Page extends TermListPage {}
