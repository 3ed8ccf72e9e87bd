import { Component, computed } from '@angular/core';
import { articleBars, Bar } from '@ui/skeleton';
import { FileDetail, fileDetailParts } from '../file-detail';

@Component({
  selector: 'app-file-detail-2',
  imports: fileDetailParts,
  templateUrl: '../file-detail.html',
  styleUrl: '../file-detail.scss',
})
export default class Filedetail2Page extends FileDetail {
  protected override readonly bars: Bar[] = [['100%', '40vh'], ...articleBars.slice(1)];
  protected override readonly buttons = computed(
    () => [{ action: 'open_file', text: this.texts().button_text_open_pdf }] as const,
  );
}
