import { Pipe, PipeTransform } from '@angular/core';
import { ContentTerm } from '@core/data/records';

/** The address that a child of a home page opens. Pages that stand for themselves have no id. */
@Pipe({ name: 'childLink' })
export class ChildLink implements PipeTransform {
  transform({ feature_type, id }: ContentTerm): unknown[] {
    return Number(id) === 0 ? ['/', feature_type] : ['/', feature_type, id];
  }
}
