/*
 * Keeps one form for the contact and one for each participant, all with the same fields. The
 * contact can be copied into the participants, and toSend() turns everything entered into the
 * shape that a reservation and a cart line share. The number of participants can't change once the
 * object exists.
 */
import { computed, inject, signal } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { DescribedForm } from '@core/forms/described-form';
import { formTexts, wrongFormatText } from '@core/forms/form-texts';
import { PhoneCodes } from '@core/forms/phone-codes';
import { Party, PersonAnswers, personFields, toParty } from './party';

/**
 * Stands in for the list of codes where that has no entry of this name. The preselected code can
 * therefore be resolved in any case.
 */
const indonesia = { value: '62', phone_code: 'Indonesia(+62)' };

/** The contact and everybody who comes, while they are being named. */
export class PartyForm {
  private readonly phoneCodes = inject(PhoneCodes);
  private readonly isAtHome = inject(DataOption).getOption('app_origin') === 'id';
  private readonly texts = uiTexts({
    ...formTexts,
    ...wrongFormatText,
    ui_item_label_name: ['Name', 'ui_texts_online_reservation'],
    ui_item_label_email: ['Email', 'ui_texts_online_reservation'],
    ui_item_label_phone: ['Mobile Phone', 'ui_texts_online_reservation'],
    ui_text_select_phone_code: ['Phone Code', 'ui_texts_online_reservation'],
  });

  /**
   * newPerson() reads isAtHome and texts, so both must be initialised above this line.
   */
  readonly contact = this.newPerson();
  readonly participants: readonly DescribedForm[];
  readonly isSameContact = signal(false);
  /** Whether all participants are named. The contact's own form tells of the contact. */
  readonly isNamed = computed(() => this.participants.every((one) => one.isComplete()));

  /**
   * A count of 0 gives no forms, and isNamed is then true, since every() holds for an empty list.
   */
  constructor(count: number) {
    this.participants = Array.from({ length: count }, () => this.newPerson());
  }

  private newPerson(): DescribedForm {
    return new DescribedForm({
      fields: () => personFields(this.texts()),
      start: () => ({ phone_code: this.isAtHome ? indonesia.phone_code : '' }),
      screen: { texts: this.texts, placeholder: () => '', hasClearButtons: true, namesPhoneCodes: true },
    });
  }

  /** Copies the contact once. Without the tick, the participants are nobody again. */
  detectChange(isSame: boolean): void {
    this.isSameContact.set(isSame);
    for (const participant of this.participants) {
      // Contact and participants get their fields from personFields(), so a participant's key also
      // finds its value in the contact.
      for (const { field_key } of participant.fields()) {
        participant.enter(field_key, isSame ? this.contact.value(field_key) : '');
      }
    }
  }

  toSend(): Party {
    // The contact goes in first and is taken out first. This order is all that tells it from the
    // participants.
    const [contact, ...participants] = [this.contact, ...this.participants].map(
      (person) => person.toSend() as unknown as PersonAnswers,
    );
    return toParty(
      contact,
      participants,
      (name) => this.phoneCodes.find(name) ?? [indonesia].find(({ phone_code }) => phone_code === name),
    );
  }

  reset(): void {
    for (const person of [this.contact, ...this.participants]) person.reset();
  }
}
