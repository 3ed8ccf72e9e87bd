import { Component } from '@angular/core';
import { TextWindow } from '@ui/text-window';
import { CustomRules } from './custom-rules';

@Component({
  selector: 'app-shopping-custom-rules',
  imports: [TextWindow],
  template: `
    <app-text-window [title]="field_name()" [html]="content()" />
  `,
})
export default class ShoppingCustomRulesPage extends CustomRules {}
