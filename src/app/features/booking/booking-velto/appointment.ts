import { computed, signal } from '@angular/core';
import { Pet } from '@core/velto/breeds';
import { VeltoStore } from '@core/velto/velto-stores';
import { FreeTime } from './free-times';

/** What the user has chosen for an appointment. Times are free for one pet, service and branch only. */
export class Appointment {
  readonly pet = signal<Pet | undefined>(undefined);
  /** Its code, or an empty text */
  readonly service = signal('');
  readonly special_request = signal('');
  readonly branch = signal<VeltoStore | undefined>(undefined);
  readonly time = signal<FreeTime | undefined>(undefined);
  readonly isComplete = computed(() => Boolean(this.pet() && this.service() && this.branch() && this.time()));

  choosePet(pet: Pet | undefined): void {
    this.pet.set(pet);
    this.chooseBranch(undefined);
  }

  chooseService(code: string): void {
    this.service.set(code);
    this.chooseBranch(undefined);
  }

  chooseBranch(branch: VeltoStore | undefined): void {
    this.branch.set(branch);
    this.time.set(undefined);
  }

  clear(): void {
    this.choosePet(undefined);
    this.service.set('');
    this.special_request.set('');
  }

  /** What free times are looked for with */
  toFind() {
    return {
      id_pet: this.pet()?.id_pet,
      id_store: this.branch()?.id_store,
      type_grooming: this.service(),
    };
  }

  toBook() {
    const { date, time, id_groom } = this.time() ?? {};
    const special_request = this.special_request().trim();
    return { ...this.toFind(), date, time, id_groom, ...(special_request && { special_request }) };
  }
}
