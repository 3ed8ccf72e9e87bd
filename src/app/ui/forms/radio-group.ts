import { afterRenderEffect, Component, contentChildren, ElementRef } from '@angular/core';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';

/**
 * The kit's group of radios. The kit decides which of them the tab key enters when the group is drawn and when
 * something is chosen; of entries that come at another time, it would enter none.
 */
@Component({
  selector: 'ion-radio-group',
  template: '<ng-content />',
})
export class RadioGroup extends IonRadioGroup {
  private readonly radios = contentChildren<unknown, ElementRef<HTMLIonRadioElement>>(IonRadio, {
    descendants: true,
    read: ElementRef,
  });

  protected readonly tabStop = afterRenderEffect(() => {
    const radios = this.radios().map(({ nativeElement }) => nativeElement);
    const enabled = radios.filter(({ disabled }) => !disabled);
    const entered = enabled.find(({ value }) => value === this.value) ?? enabled[0];
    for (const radio of radios) void radio.setButtonTabindex(radio === entered ? 0 : -1);
  });
}
