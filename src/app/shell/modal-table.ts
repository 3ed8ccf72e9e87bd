import { Type } from '@angular/core';

/** The pages that open as modals, by the name of their route or of their own. */
export const modals: Record<string, () => Promise<{ default: Type<unknown> }>> = {
  calendar: () => import('@features/hotel/calendar'),
  'change-address': () => import('@features/form/change-address/change-address.page'),
  'choice-list': () => import('@ui/forms/choice-list'),
  'choose-unsubscribe-date': () =>
    import('@features/form/choose-unsubscribe-date/choose-unsubscribe-date.page'),
  'date-picker': () => import('@ui/forms/date-picker'),
  'donation-amount': () => import('@features/donation-amount/donation-amount.page'),
  'donation-list': () => import('@features/donation-list/donation-list.page'),
  'go-send-map': () => import('@features/form/go-send-map/go-send-map.page'),
  'hotel-day-trip-input': () =>
    import('@features/hotel-day-trip/hotel-day-trip-input/hotel-day-trip-input.page'),
  'hotel-input': () => import('@features/hotel/hotel-input/hotel-input.page'),
  'how-to-contribute': () => import('@features/transaction/how-to-contribute/how-to-contribute.page'),
  'how-to-pay': () => import('@features/transaction/how-to-pay/how-to-pay.page'),
  image: () => import('@features/modal/image/image.page'),
  'image-only': () => import('@features/gallery/image-only/image-only.page'),
  'input-address': () => import('@features/form/input-address/input-address.page'),
  'input-location': () => import('@features/form/input-location/input-location.page'),
  'input-pet': () => import('@features/user/pet/input-pet/input-pet.page'),
  'input-subscription': () => import('@features/form/input-subscription/input-subscription.page'),
  'login-loyalty': () => import('@features/user/login-loyalty/login-loyalty.page'),
  'registration-custom-rules': () => import('@features/modal/custom-rules/registration-custom-rules.page'),
  'registration-tnc': () => import('@features/user/login/registration-tnc/registration-tnc.page'),
  'search-filter': () => import('@features/modal/search-filter/search-filter.page'),
  'shopping-custom-rules': () => import('@features/modal/custom-rules/shopping-custom-rules.page'),
  'shopping-tnc': () => import('@features/transaction/shopping-cart/shopping-tnc/shopping-tnc.page'),
  'takeaway-address': () => import('@features/transaction/takeaway-address/takeaway-address.page'),
  'vendor-category-list': () =>
    import('@features/multi-vendor/vendor-category-list/vendor-category-list.page'),
  'vendor-description': () =>
    import('@features/multi-vendor/modal/vendor-description/vendor-description.page'),
  'view-profile-image': () => import('@features/user/view-profile-image/view-profile-image.page'),
};
