import { Directive, inject } from '@angular/core';
import { FuncGeneral } from '@core/overlays/func-general';
import { TermListPage } from '@core/pages/term-list-page';

const detailPage = 'gallery-detail-1';

/** The pictures of a term, whose layouts differ in how they show them. */
@Directive()
export abstract class GalleryPage extends TermListPage {
  private readonly funcGeneral = inject(FuncGeneral);

  /** Pictures without a page of their own open in the viewer, among all the others. */
  openDetail(index: number): void {
    const { id, feature_type } = this.details()[index];
    if ((this.postTemplate() || feature_type) === detailPage) {
      this.execFunction({ action: 'push_page', data: { url: detailPage, id } });
    } else {
      void this.funcGeneral.openImageModal(index, this.details());
    }
  }
}
