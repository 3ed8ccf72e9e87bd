import { Component, computed } from '@angular/core';
import { FileDetail, fileDetailParts } from '../file-detail';

@Component({
  selector: 'app-file-detail-1',
  imports: fileDetailParts,
  templateUrl: '../file-detail.html',
  styleUrl: '../file-detail.scss',
})
export default class Filedetail1Page extends FileDetail {
  protected override readonly buttons = computed(
    () =>
      [
        { action: 'open_file', text: this.texts().button_text_open },
        { action: 'download_file', text: this.texts().button_text_download },
      ] as const,
  );
}
