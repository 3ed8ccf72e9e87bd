import { Component, input } from '@angular/core';
import { FieldType } from '@core/forms/field';
import { StoredAnswer } from '../forms/stored-answer';

export interface FactRow {
  label: string;
  value: string;
  /** Pictures and stars are drawn. */
  type?: FieldType;
}

/** Facts one below the other: what each is called, and at the right what it is. */
@Component({
  selector: 'app-fact-rows',
  imports: [StoredAnswer],
  template: `
    <dl>
      @for (row of rows(); track $index) {
        <div>
          <dt class="zq-subtitle">{{ row.label }}</dt>
          <dd class="zq-content">
            @if (row.type !== 'image') {
              {{ row.value }}
            }
            @if (row.type === 'image' || row.type === 'rating') {
              <app-stored-answer [type]="row.type" [answer]="row.value" />
            }
          </dd>
        </div>
      }
    </dl>
  `,
  styles: `
    dl {
      margin: 0;
      font-size: 0.875rem;
    }

    div {
      display: grid;
      grid-template-columns: var(--fact-columns, 5fr 7fr);
      gap: 12px;
      padding: 5px 0;
    }

    dt {
      font-weight: var(--fact-label-weight, 700);
    }

    dd {
      min-width: 0;
      margin: 0;
      font-weight: var(--fact-value-weight, inherit);
      overflow-wrap: anywhere;
      text-align: var(--fact-align, end);
    }

    app-stored-answer {
      display: flex;
      justify-content: flex-end;
    }
  `,
})
export class FactRows {
  readonly rows = input.required<FactRow[]>();
}
