/*
 * Lists the participants of an event with their contact data, a running number and whether they
 * have attended; only an exact 'YES' gets the colour of success. PrivateListPage decides by
 * isAllowed whether the back-end is asked at all, so anybody but a signed-in reservation admin
 * sees an empty list.
 */
import { Component, inject, signal } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { PagedAnswer } from '@core/pages/paged-list-page';
import { ReservationAdmin } from '@core/user/reservation-admin';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { Bar } from '@ui/skeleton';
import { PrivateListPage } from '../private-list-page';
import { ReservationParticipant, showPhone } from '../reservation';

/**
 * The list may be null or missing; the base class fills it in before the answer is used.
 */
interface AttendanceAnswer extends PagedAnswer {
  person?: ReservationParticipant[] | null;
}

/** Who is expected at an event, and who has come. */
@Component({
  selector: 'app-reservation-admin-list-of-attendence',
  imports: [EntryTemplate, IonItem, ListPage],
  template: `
    <app-list-page [page]="this" [bars]="bars">
      <ng-template [appEntry]="details()" let-person let-index="index">
        <ion-item class="zq-page-item">
          <div class="person">
            <h2 class="zq-page-title title">{{ person.name }}</h2>
            <p class="zq-page-content content">{{ person.email }}</p>
            <p class="zq-page-content content">{{ showPhone(person.phone_number) }}</p>
            <p class="zq-page-subtitle subtitle">
              Attendance
              <strong [class]="person.attend === 'YES' ? 'zq-card-success' : 'zq-card-danger'">
                {{ person.attend }}
              </strong>
            </p>
          </div>
          <span slot="end" class="zq-page-title title-big">{{ index + 1 }}</span>
        </ion-item>
      </ng-template>
    </app-list-page>
  `,
  styles: `
    .person {
      flex: 1;
      min-width: 0;
      padding-block: 12px;
      overflow-wrap: anywhere;
    }

    h2,
    p {
      margin: 0 0 2px;
    }
  `,
})
export default class ReservationAdminListOfAttendencePage extends PrivateListPage<
  AttendanceAnswer,
  ReservationParticipant
> {
  protected override readonly pageType = 'admin-reservation-detail';
  protected override readonly about = ['person'] as const;
  /**
   * The signal itself is the function the base class calls, so each call sees the current state
   * and not the one at construction.
   */
  protected readonly isAllowed = inject(ReservationAdmin).isSignedIn;

  readonly title = signal('List of Attendance');
  /**
   * One bar for each line of an entry: name, email, phone and attendance.
   */
  protected readonly bars: Bar[] = [
    ['50%', '20px'],
    ['65%', '14px'],
    ['45%', '14px'],
    ['30%', '14px'],
  ];
  /**
   * A template reaches only members of its class, so the imported function has to be a field.
   */
  protected readonly showPhone = showPhone;
}
