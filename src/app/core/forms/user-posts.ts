import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { Id } from '@core/data/records';
import { UserData } from '@core/user/user-data';

/** Who sends a post: the client app and its user, or nobody. */
export interface Sender {
  company_id: string;
  user_id: Id;
}

export interface UserPostRequest extends Sender {
  /** The post that this one answers. */
  post_id: Id;
  content: string;
  /** JSON text */
  meta?: string;
  generateBookingNumber?: true;
}

export interface UserPostAnswer {
  success?: unknown;
  booking_number?: Id;
}

/** What users send in answer to a post: a filled-in form, a message, a booking. */
@Injectable({ providedIn: 'root' })
export class UserPosts {
  private readonly appData = inject(AppData);
  private readonly services = inject(ApiService);
  private readonly userData = inject(UserData);

  /** Sends it in the name of whoever is signed in now. Each page decides which answers count as a yes. */
  async send(write: (sender: Sender) => UserPostRequest): Promise<UserPostAnswer> {
    const user = await this.userData.getUser();
    const request = write({ company_id: this.appData.appId, user_id: user?.id ?? '' });
    return this.services.postWithToken<UserPostAnswer>('post_contact', request);
  }

  /** Sends it; whether the back-end says that it has kept it. */
  async store(write: (sender: Sender) => UserPostRequest): Promise<boolean> {
    const answer = await this.send(write).catch(() => undefined);
    return answer?.success === true;
  }
}
