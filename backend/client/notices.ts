export interface NoticeRecord {
  title: string;
  date_created: string;
  message: string;
  /** Left out, it went to everybody. */
  user_id?: number;
}
