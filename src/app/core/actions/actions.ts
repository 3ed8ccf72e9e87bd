import { FileRequest, UploadRequest } from '@core/files/file-functions';
import { SharingRecord } from '@core/files/func-social-share';
import { PageRequest } from '@core/navigation/page-request';
import { CartItem, TransactionPayload } from '@core/shop/cart-item';
import { Place } from '@device/launch-navigator';

/** Everything that a page, the menu or the client's content can ask the application to do. */
export interface Actions {
  open_page: PageRequest;
  push_page: PageRequest;
  back_page: unknown;
  pop_page: unknown;
  register_home_page: PageRequest;
  add_to_cart: CartItem;
  create_transaction: TransactionPayload;
  share_article: SharingRecord;
  share_product: SharingRecord;
  share_social: SharingRecord;
  navigator_launch: { destination?: Place; start?: Place };
  youtube_video_play: { videoUrl?: string; videoId?: string };
  open_url: { url?: string; hide_url?: 'YES' | 'NO' };
  open_file: FileRequest;
  download_file: FileRequest;
  upload_file: UploadRequest;
  tap_to_call: { number: string };
  direct_whatsapp: { phone_no?: string; message?: string };
  add_multiple_to_cart: CartItem[];
}
export type ActionName = keyof Actions;
export type ActionRequest = { [N in ActionName]: { action: N; data: Actions[N] } }[ActionName];
