/*
 * Ties the addresses of the app to its pages and keeps a guard in front of them. The table is
 * written first; then a loop goes over it once, while the module loads, and puts `passesBarrier`
 * before the guards that an entry already has. The router works from the finished table. `hasPage`
 * and `fetchPage` ask the same table without navigating, through `routeOf`, which compares an
 * address with the paths by hand. `FirstPage` has a say in two places: where the empty address
 * leads, and whether a page is held back for another one.
 */
import { inject } from '@angular/core';
import { CanActivateFn, Route, Router, Routes } from '@angular/router';
import { DataOption } from '@core/client/data-option';
import { FirstPage } from '@core/navigation/first-page';
import { pageOf, PageRequest, pathOf } from '@core/navigation/page-request';
import { Waiting } from '@ui/waiting';

/** The pet owners' edition signs in elsewhere, whatever page has asked for it. */
const toVeltoLogin = () =>
  !inject(DataOption).isOn('velto_enabled') || inject(Router).parseUrl('/login-velto');

/**
 * Every page, by the name that the back-end gives it. A page's code is loaded when it is first opened,
 * and not before.
 */
// prettier-ignore
export const routes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: () => pathOf(inject(FirstPage).page ?? { url: 'home-default' }) },

  // Stands between the pages of two users
  { path: 'signed-out', component: Waiting },

  // The shell's own pages
  { path: 'ancery-list', loadComponent: () => import('@features/ancery/ancery-list/ancery-list.page') },
  { path: 'maintenance', loadComponent: () => import('@features/maintenance/maintenance/maintenance.page') },
  { path: 'notif-list/:id', loadComponent: () => import('@features/notification/notification-list-1/notification-list-1.page') },
  { path: 'notification-detail-1', loadComponent: () => import('@features/notification/notification-detail-1/notification-detail-1.page') },
  { path: 'notification-list-1', loadComponent: () => import('@features/notification/notification-list-1/notification-list-1.page') },
  { path: 'search', loadComponent: () => import('@features/search/search/search.page') },
  { path: 'search/:id', loadComponent: () => import('@features/search/search/search.page') },
  { path: 'setting', loadComponent: () => import('@features/setting/setting/setting.page') },
  { path: 'theming', loadComponent: () => import('@features/configuration/theming/theming.page') },

  // Home layouts
  { path: 'home-1/:id', loadComponent: () => import('@features/home/home-1/home-1.page') },
  { path: 'home-1-2/:id', loadComponent: () => import('@features/home/home-1-2/home-1-2.page') },
  { path: 'home-2/:id', loadComponent: () => import('@features/home/home-2/home-2.page') },
  { path: 'home-2-2/:id', loadComponent: () => import('@features/home/home-2-2/home-2-2.page') },
  { path: 'home-3/:id', loadComponent: () => import('@features/home/home-3/home-3.page') },
  { path: 'home-3-2/:id', loadComponent: () => import('@features/home/home-3-2/home-3-2.page') },
  { path: 'home-4/:id', loadComponent: () => import('@features/home/home-4/home-4.page') },
  { path: 'home-5/:id', loadComponent: () => import('@features/home/home-5/home-5.page') },
  { path: 'home-6/:id', loadComponent: () => import('@features/home/home-6/home-6.page') },
  { path: 'home-7/:id', loadComponent: () => import('@features/home/home-7/home-7.page') },
  { path: 'home-8/:id', loadComponent: () => import('@features/home/home-8/home-8.page') },
  { path: 'home-8-2/:id', loadComponent: () => import('@features/home/home-8-2/home-8-2.page') },
  { path: 'home-9/:id', loadComponent: () => import('@features/home/home-9/home-9.page') },
  { path: 'home-10/:id', loadComponent: () => import('@features/home/home-10/home-10.page') },
  { path: 'home-11/:id', loadComponent: () => import('@features/home/home-11/home-11.page') },
  { path: 'home-12/:id', loadComponent: () => import('@features/home/home-12/home-12.page') },
  { path: 'home-13/:id', loadComponent: () => import('@features/home/home-13/home-13.page') },
  { path: 'home-14/:id', loadComponent: () => import('@features/home/home-14/home-14.page') },
  { path: 'home-14-2/:id', loadComponent: () => import('@features/home/home-14-2/home-14-2.page') },
  { path: 'home-15/:id', loadComponent: () => import('@features/home/home-15/home-15.page') },
  { path: 'home-16/:id', loadComponent: () => import('@features/home/home-16/home-16.page') },
  { path: 'home-17/:id', loadComponent: () => import('@features/home/home-17/home-17.page') },
  { path: 'home-17-2/:id', loadComponent: () => import('@features/home/home-17-2/home-17-2.page') },
  { path: 'home-carousel-1/:id', loadComponent: () => import('@features/home/home-carousel-1/home-carousel-1.page') },
  { path: 'home-custom-1/:id', loadComponent: () => import('@features/home/home-custom-1/home-custom-1.page') },
  { path: 'home-custom-2/:id', loadComponent: () => import('@features/home/home-custom-2/home-custom-2.page') },
  { path: 'home-velto/:id', loadComponent: () => import('@features/home/home-velto/home-velto.page') },
  { path: 'home-default', loadComponent: () => import('@features/home/home-default/home-default.page') },

  // Articles and comments
  { path: 'article-detail-1/:id', loadComponent: () => import('@features/article/article-detail-1/article-detail-1.page') },
  { path: 'article-detail-2/:id', loadComponent: () => import('@features/article/article-detail-2/article-detail-2.page') },
  { path: 'article-detail-3/:id', loadComponent: () => import('@features/article/article-detail-3/article-detail-3.page') },
  { path: 'article-detail-4/:id', loadComponent: () => import('@features/article/article-detail-4/article-detail-4.page') },
  { path: 'article-detail-5/:id', loadComponent: () => import('@features/article/article-detail-5/article-detail-5.page') },
  { path: 'content-only/:id', loadComponent: () => import('@features/article/content-only/content-only.page') },
  { path: 'default/:id', loadComponent: () => import('@features/article/default/default.page') },
  { path: 'article-list-1/:id', loadComponent: () => import('@features/article/article-list-1/article-list-1.page') },
  { path: 'article-list-2/:id', loadComponent: () => import('@features/article/article-list-2/article-list-2.page') },
  { path: 'article-list-2-2/:id', loadComponent: () => import('@features/article/article-list-2-2/article-list-2-2.page') },
  { path: 'article-list-3/:id', loadComponent: () => import('@features/article/article-list-3/article-list-3.page') },
  { path: 'article-list-5/:id', loadComponent: () => import('@features/article/article-list-5/article-list-5.page') },
  { path: 'list-title-post-1/:id', loadComponent: () => import('@features/article/list-title-post-1/list-title-post-1.page') },
  { path: 'comment-list-1/:id', loadComponent: () => import('@features/comments/comment-list-1/comment-list-1.page') },

  // Library
  { path: 'audio-detail-1/:id', loadComponent: () => import('@features/audio/audio-detail-1/audio-detail-1.page') },
  { path: 'audio-list-1/:id', loadComponent: () => import('@features/audio/audio-list-1/audio-list-1.page') },
  { path: 'file-detail-1/:id', loadComponent: () => import('@features/file/file-detail-1/file-detail-1.page') },
  { path: 'file-detail-2/:id', loadComponent: () => import('@features/file/file-detail-2/file-detail-2.page') },
  { path: 'file-list-1/:id', loadComponent: () => import('@features/file/file-list-1/file-list-1.page') },
  { path: 'file-list-2/:id', loadComponent: () => import('@features/file/file-list-2/file-list-2.page') },
  { path: 'file-list-3/:id', loadComponent: () => import('@features/file/file-list-3/file-list-3.page') },
  { path: 'gallery-detail-1/:id', loadComponent: () => import('@features/gallery/gallery-detail-1/gallery-detail-1.page') },
  { path: 'gallery-detail-2/:id', loadComponent: () => import('@features/gallery/gallery-detail-2/gallery-detail-2.page') },
  { path: 'gallery-list-1/:id', loadComponent: () => import('@features/gallery/gallery-list-1/gallery-list-1.page') },
  { path: 'gallery-list-2/:id', loadComponent: () => import('@features/gallery/gallery-list-2/gallery-list-2.page') },
  { path: 'gallery-list-3/:id', loadComponent: () => import('@features/gallery/gallery-list-3/gallery-list-3.page') },
  { path: 'gallery-list-4/:id', loadComponent: () => import('@features/gallery/gallery-list-4/gallery-list-4.page') },
  { path: 'gallery-list-5/:id', loadComponent: () => import('@features/gallery/gallery-list-5/gallery-list-5.page') },
  { path: 'gallery-list-6/:id', loadComponent: () => import('@features/gallery/gallery-list-6/gallery-list-6.page') },
  { path: 'gallery-list-7/:id', loadComponent: () => import('@features/gallery/gallery-list-7/gallery-list-7.page') },
  { path: 'gallery-list-8/:id', loadComponent: () => import('@features/gallery/gallery-list-8/gallery-list-8.page') },
  { path: 'gallery-list-9/:id', loadComponent: () => import('@features/gallery/gallery-list-9/gallery-list-9.page') },
  { path: 'gallery-list-10/:id', loadComponent: () => import('@features/gallery/gallery-list-10/gallery-list-10.page') },
  { path: 'book-detail-1/:id', loadComponent: () => import('@features/book/book-detail-1/book-detail-1.page') },
  { path: 'book-detail-2/:id', loadComponent: () => import('@features/book/book-detail-2/book-detail-2.page') },
  { path: 'book-list-1/:id', loadComponent: () => import('@features/book/book-list-1/book-list-1.page') },
  { path: 'book-list-2/:id', loadComponent: () => import('@features/book/book-list-2/book-list-2.page') },
  { path: 'video-detail-1/:id', loadComponent: () => import('@features/video/video-detail-1/video-detail-1.page') },
  { path: 'video-list-1/:id', loadComponent: () => import('@features/video/video-list-1/video-list-1.page') },
  { path: 'private-video-detail-1/:id', loadComponent: () => import('@features/private-video/private-video-detail-1/private-video-detail-1.page') },
  { path: 'private-video-list-1/:id', loadComponent: () => import('@features/private-video/private-video-list-1/private-video-list-1.page') },
  { path: 'vision-mission-1/:id', loadComponent: () => import('@features/vision-mission/vision-mission/vision-mission.page') },
  { path: 'map-only/:id', loadComponent: () => import('@features/map-only/map-only/map-only.page') },
  { path: 'no-click/:id', loadComponent: () => import('@features/no-click/no-click/no-click.page') },
  { path: 'profile/:id', loadComponent: () => import('@features/profile/profile-detail-1/profile-detail-1.page') },
  { path: 'profile-list-1/:id', loadComponent: () => import('@features/profile/profile-list-1/profile-list-1.page') },
  { path: 'webview-detail-1/:id', loadComponent: () => import('@features/webview/webview-detail-1/webview-detail-1.page') },
  { path: 'webview-list-1/:id', loadComponent: () => import('@features/webview/webview-list-1/webview-list-1.page') },

  // Finding the client
  { path: 'contact/:id', loadComponent: () => import('@features/contact/contact-detail-1/contact-detail-1.page') },
  { path: 'contact-2-1/:id', loadComponent: () => import('@features/contact/contact-2-1/contact-2-1.page') },
  { path: 'contact-2-2/:id', loadComponent: () => import('@features/contact/contact-2-2/contact-2-2.page') },
  { path: 'contact-2-3/:id', loadComponent: () => import('@features/contact/contact-2-3/contact-2-3.page') },
  { path: 'contact-3/:id', loadComponent: () => import('@features/contact/contact-3/contact-3.page') },
  { path: 'contact-list/:id', loadComponent: () => import('@features/contact/contact-list-1/contact-list-1.page') },
  { path: 'contact-list-2/:id', loadComponent: () => import('@features/contact/contact-list-2/contact-list-2.page') },
  { path: 'contact-list-velto/:id', loadComponent: () => import('@features/contact/contact-list-velto/contact-list-velto.page') },
  { path: 'contact-detail-velto/:id', loadComponent: () => import('@features/contact/contact-detail-velto/contact-detail-velto.page') },

  // Bookings, services and stays
  { path: 'booking-detail-1/:id', loadComponent: () => import('@features/booking/booking-detail-1/booking-detail-1.page') },
  { path: 'booking-history', loadComponent: () => import('@features/booking/booking-history/booking-history.page') },
  { path: 'booking-list-1/:id', loadComponent: () => import('@features/booking/booking-list-1/booking-list-1.page') },
  { path: 'hotel-room/:id', loadComponent: () => import('@features/hotel/hotel-room/hotel-room.page') },
  { path: 'hotel-detail-1/:id', loadComponent: () => import('@features/hotel/hotel-detail-1/hotel-detail-1.page') },
  { path: 'hotel-input', loadComponent: () => import('@features/hotel/hotel-input/hotel-input.page') },
  { path: 'hotel-day-trip-list-1/:id', loadComponent: () => import('@features/hotel-day-trip/hotel-day-trip-list-1/hotel-day-trip-list-1.page') },
  { path: 'hotel-day-trip-detail-1/:id', loadComponent: () => import('@features/hotel-day-trip/hotel-day-trip-detail-1/hotel-day-trip-detail-1.page') },
  { path: 'hotel-day-trip-input', loadComponent: () => import('@features/hotel-day-trip/hotel-day-trip-input/hotel-day-trip-input.page') },
  { path: 'booking-velto/:id', loadComponent: () => import('@features/booking/booking-velto/booking-velto.page') },
  { path: 'service-detail-1/:id', loadComponent: () => import('@features/service/service-detail-1/service-detail-1.page') },
  { path: 'service-list-1/:id', loadComponent: () => import('@features/service/service-list-1/service-list-1.page') },

  // Events, jobs and courses
  { path: 'career-list-1/:id', loadComponent: () => import('@features/career-list/career-list-1/career-list-1.page') },
  { path: 'career-detail-1/:id', loadComponent: () => import('@features/career-list/career-detail-1/career-detail-1.page') },
  { path: 'event-detail-1/:id', loadComponent: () => import('@features/event/event-detail-1/event-detail-1.page') },
  { path: 'event-list-1/:id', loadComponent: () => import('@features/event/event-list-1/event-list-1.page') },
  { path: 'event-list-2/:id', loadComponent: () => import('@features/event/event-list-2/event-list-2.page') },
  { path: 'event-list-3/:id', loadComponent: () => import('@features/event/event-list-3/event-list-3.page') },
  { path: 'moodle-edit-profile', loadComponent: () => import('@features/moodle/moodle-edit-profile/moodle-edit-profile.page') },
  { path: 'moodle-webview-list-1/:id', loadComponent: () => import('@features/moodle/moodle-webview-list-1/moodle-webview-list-1.page') },

  // Reservations
  { path: 'online-reservation-1/:id', loadComponent: () => import('@features/wedding/online-reservation-1/online-reservation-1.page') },
  { path: 'online-reservation-detail-1/:id', loadComponent: () => import('@features/wedding/online-reservation-detail-1/online-reservation-detail-1.page') },
  { path: 'online-reservation-list-1/:id', loadComponent: () => import('@features/wedding/online-reservation-list-1/online-reservation-list-1.page') },
  { path: 'qr-code-scanner', loadComponent: () => import('@features/wedding/qr-code-scanner/qr-code-scanner.page') },
  { path: 'reservation-admin-list-of-attendance/:id', loadComponent: () => import('@features/wedding/reservation-admin-list-of-attendence/reservation-admin-list-of-attendence.page') },
  { path: 'reservation-list', loadComponent: () => import('@features/wedding/reservation-list/reservation-list.page') },
  { path: 'reservation-list-admin', loadComponent: () => import('@features/wedding/reservation-list-admin/reservation-list-admin.page') },
  { path: 'reservation-list-detail/:id', loadComponent: () => import('@features/wedding/reservation-list-detail/reservation-list-detail.page') },

  // What guests say and give
  { path: 'testimonial-1/:id', loadComponent: () => import('@features/wedding/testimonial-1/testimonial-1.page') },
  { path: 'add-testimonial/:id', loadComponent: () => import('@features/wedding/add-testimonial/add-testimonial.page') },
  { path: 'edit-testimonial/:id', loadComponent: () => import('@features/wedding/edit-testimonial/edit-testimonial.page') },
  { path: 'wishlist-1/:id', loadComponent: () => import('@features/wedding/wishlist-1/wishlist-1.page') },
  { path: 'wishlist-detail-1/:id', loadComponent: () => import('@features/wedding/wishlist-detail-1/wishlist-detail-1.page') },

  // Shop
  { path: 'product-detail-1/:id', loadComponent: () => import('@features/transaction/product/product-detail-1/product-detail-1.page') },
  { path: 'product-detail-2/:id', loadComponent: () => import('@features/transaction/product/product-detail-2/product-detail-2.page') },
  { path: 'product-detail-2-2/:id', loadComponent: () => import('@features/transaction/product/product-detail-2-2/product-detail-2-2.page') },
  { path: 'product-detail-3/:id', loadComponent: () => import('@features/transaction/product/product-detail-3/product-detail-3.page') },
  { path: 'product-detail-velto/:id', loadComponent: () => import('@features/transaction/product/product-detail-velto/product-detail-velto.page') },
  { path: 'product-image-detail-1/:id', loadComponent: () => import('@features/transaction/product/product-image-detail-1/product-image-detail-1.page') },
  { path: 'product-list-velto/:id', loadComponent: () => import('@features/transaction/product/product-list-velto/product-list-velto.page') },
  { path: 'product-list-1/:id', loadComponent: () => import('@features/transaction/product/product-list-1/product-list-1.page') },
  { path: 'product-list-2/:id', loadComponent: () => import('@features/transaction/product/product-list-2/product-list-2.page') },
  { path: 'product-list-2-2/:id', loadComponent: () => import('@features/transaction/product/product-list-2-2/product-list-2-2.page') },
  { path: 'product-list-3/:id', loadComponent: () => import('@features/transaction/product/product-list-3/product-list-3.page') },
  { path: 'product-list-4/:id', loadComponent: () => import('@features/transaction/product/product-list-4/product-list-4.page') },
  { path: 'product-list-5/:id', loadComponent: () => import('@features/transaction/product/product-list-5/product-list-5.page') },
  { path: 'multi-vendor-list-1/:id', loadComponent: () => import('@features/multi-vendor/multi-vendor-list-1/multi-vendor-list-1.page') },
  { path: 'vendor-list/:id', loadComponent: () => import('@features/multi-vendor/vendor-list/vendor-list.page') },
  { path: 'vendor-list-1/:id', loadComponent: () => import('@features/multi-vendor/vendor-list/vendor-list.page') },
  { path: 'vendor-category-list', loadComponent: () => import('@features/multi-vendor/vendor-category-list/vendor-category-list.page') },
  { path: 'vendor-description', loadComponent: () => import('@features/multi-vendor/modal/vendor-description/vendor-description.page') },
  { path: 'vendor-product-detail', loadComponent: () => import('@features/multi-vendor/vendor-product-detail/vendor-product-detail.page') },
  { path: 'vendor-product-detail-1/:id', loadComponent: () => import('@features/multi-vendor/vendor-product-detail/vendor-product-detail.page') },
  { path: 'vendor-product-list', loadComponent: () => import('@features/multi-vendor/vendor-product-list/vendor-product-list.page') },
  { path: 'vendor-product-list-1/:id', loadComponent: () => import('@features/multi-vendor/vendor-product-list/vendor-product-list.page') },
  { path: 'vendor-product-list-1/:vendor_id/:id', loadComponent: () => import('@features/multi-vendor/vendor-product-list/vendor-product-list.page') },
  { path: 'shopping-cart', loadComponent: () => import('@features/transaction/shopping-cart/shopping-cart/shopping-cart.page') },
  { path: 'shopping-tnc', loadComponent: () => import('@features/transaction/shopping-cart/shopping-tnc/shopping-tnc.page') },
  { path: 'address-list', loadComponent: () => import('@features/user/address-list/address-list.page') },
  { path: 'select-payment-type', loadComponent: () => import('@features/transaction/select-payment-type/select-payment-type.page') },
  { path: 'takeaway-address', loadComponent: () => import('@features/transaction/takeaway-address/takeaway-address.page') },
  { path: 'transaction-detail/:id', loadComponent: () => import('@features/transaction/transaction-detail/transaction-detail.page') },
  { path: 'transaction-list', loadComponent: () => import('@features/transaction/transaction-list/transaction-list.page') },
  { path: 'complaint-list/:id', loadComponent: () => import('@features/transaction/complaint-list/complaint-list.page') },
  { path: 'complained-list', loadComponent: () => import('@features/transaction/complained-list/complained-list.page') },
  { path: 'complained-solution/:id', loadComponent: () => import('@features/transaction/complained-solution/complained-solution.page') },
  { path: 'complaint-detail/:id', loadComponent: () => import('@features/transaction/complaint-detail/complaint-detail.page') },
  { path: 'complaint-discussion/:id', loadComponent: () => import('@features/transaction/complaint-discussion/complaint-discussion.page') },
  { path: 'transactions-velto', loadComponent: () => import('@features/transaction/transactions-velto/transactions-velto.page') },
  { path: 'search-transaction', loadComponent: () => import('@features/transaction/search-transaction/search-transaction.page') },
  { path: 'how-to-pay', loadComponent: () => import('@features/transaction/how-to-pay/how-to-pay.page') },
  { path: 'how-to-contribute', loadComponent: () => import('@features/transaction/how-to-contribute/how-to-contribute.page') },
  { path: 'input-subscription', loadComponent: () => import('@features/form/input-subscription/input-subscription.page') },

  // Bills, top-ups and phone credit
  { path: 'digital-product-list/:id', loadComponent: () => import('@features/digital-product/digital-product-list/digital-product-list.page') },
  { path: 'bills-product-list/:id', loadComponent: () => import('@features/digital-product/bills-product-list/bills-product-list.page') },
  { path: 'top-up-product-list/:id', loadComponent: () => import('@features/digital-product/top-up-product-list/top-up-product-list.page') },
  { path: 'pajak-list/:id', loadComponent: () => import('@features/digital-product/pajak-list/pajak-list.page') },
  { path: 'bills-form/:id', loadComponent: () => import('@features/digital-product/bills-form/bills-form.page') },
  { path: 'top-up-form/:id', loadComponent: () => import('@features/digital-product/top-up-form/top-up-form.page') },
  { path: 'top-up-pulsa/:id', loadComponent: () => import('@features/digital-product/top-up-pulsa/top-up-pulsa.page') },
  { path: 'transaction-detail-ppob/:id', loadComponent: () => import('@features/transaction/transaction-detail-ppob/transaction-detail-ppob.page') },

  // Giving
  { path: 'donation', loadComponent: () => import('@features/donation/donation.page') },
  { path: 'donation-list-1/:id', loadComponent: () => import('@features/donation/donation.page') },
  { path: 'donation-detail', loadComponent: () => import('@features/donation-detail/donation-detail.page') },
  { path: 'donation-detail-1/:id', loadComponent: () => import('@features/donation-detail/donation-detail.page') },
  { path: 'donation-list', loadComponent: () => import('@features/donation-list/donation-list.page') },
  { path: 'donation-amount', loadComponent: () => import('@features/donation-amount/donation-amount.page') },
  { path: 'donation-history', loadComponent: () => import('@features/donation-history/donation-history.page') },
  { path: 'donation-history-detail/:id', loadComponent: () => import('@features/donation-history-detail/donation-history-detail.page') },
  { path: 'charity-list-1/:id', loadComponent: () => import('@features/charity/charity-list-1/charity-list-1.page') },
  { path: 'charity-detail-1/:id', loadComponent: () => import('@features/charity/charity-detail-1/charity-detail-1.page') },
  { path: 'crowdfunding-list-1/:id', loadComponent: () => import('@features/crowdfunding/crowdfunding-list-1/crowdfunding-list-1.page') },
  { path: 'crowdfunding-detail-1/:id', loadComponent: () => import('@features/crowdfunding/crowdfunding-detail-1/crowdfunding-detail-1.page') },

  // Flights
  { path: 'airline-booking', loadComponent: () => import('@features/airline/airline-booking/airline-booking.page') },
  { path: 'airline-booking-origin-destination', loadComponent: () => import('@features/airline/airline-booking-origin-destination/airline-booking-origin-destination.page') },
  { path: 'airline-booking-search', loadComponent: () => import('@features/airline/airline-booking-search/airline-booking-search.page') },
  { path: 'airline-booking-search-return', loadComponent: () => import('@features/airline/airline-booking-search-return/airline-booking-search-return.page') },
  { path: 'airline-booking-detail', loadComponent: () => import('@features/airline/airline-booking-detail/airline-booking-detail.page') },
  { path: 'airline-booking-summary', loadComponent: () => import('@features/airline/airline-booking-summary/airline-booking-summary.page') },
  { path: 'airline-how-to-payment', loadComponent: () => import('@features/airline/airline-how-to-payment/airline-how-to-payment.page') },
  { path: 'airline-transaction-list', loadComponent: () => import('@features/airline/airline-transaction-list/airline-transaction-list.page') },
  { path: 'airline-transaction-detail', loadComponent: () => import('@features/airline/airline-transaction-detail/airline-transaction-detail.page') },

  // Forms
  { path: 'form-1/:id', loadComponent: () => import('@features/form/form-1/form-1.page') },
  { path: 'custom-form-1/:id', loadComponent: () => import('@features/form/form-1/form-1.page') },
  { path: 'contact-form-1/:id', loadComponent: () => import('@features/form/contact-form-1/contact-form-1.page') },
  { path: 'form-list-1/:id', loadComponent: () => import('@features/form/form-list-1/form-list-1.page') },
  { path: 'history-detail/:id', loadComponent: () => import('@features/form/history-detail/history-detail.page') },
  { path: 'input-address', loadComponent: () => import('@features/form/input-address/input-address.page') },
  { path: 'change-address', loadComponent: () => import('@features/form/change-address/change-address.page') },
  { path: 'go-send-map', loadComponent: () => import('@features/form/go-send-map/go-send-map.page') },
  { path: 'input-location', loadComponent: () => import('@features/form/input-location/input-location.page') },

  // Signing in
  { path: 'login', canActivate: [toVeltoLogin], loadComponent: () => import('@features/user/login/login-1/login-1.page') },
  { path: 'login/:id', canActivate: [toVeltoLogin], loadComponent: () => import('@features/user/login/login-1/login-1.page') },
  { path: 'login-1', canActivate: [toVeltoLogin], loadComponent: () => import('@features/user/login/login-1/login-1.page') },
  { path: 'login-1/:id', canActivate: [toVeltoLogin], loadComponent: () => import('@features/user/login/login-1/login-1.page') },
  { path: 'login-velto', loadComponent: () => import('@features/user/login/login-velto/login-velto.page') },
  { path: 'login-loyalty', loadComponent: () => import('@features/user/login-loyalty/login-loyalty.page') },
  { path: 'view-profile-image', loadComponent: () => import('@features/user/view-profile-image/view-profile-image.page') },
  { path: 'otp-verification', loadComponent: () => import('@features/user/login/otp-verification/otp-verification.page') },
  { path: 'custom-register', loadComponent: () => import('@features/user/login/register/custom-register-form-1/custom-register-form-1.page') },
  { path: 'register-velto', loadComponent: () => import('@features/user/login/register/register-velto/register-velto.page') },
  { path: 'registration-tnc', loadComponent: () => import('@features/user/login/registration-tnc/registration-tnc.page') },

  // The user's account
  { path: 'user-profile', loadComponent: () => import('@features/user/user-profile/user-profile.page') },
  { path: 'user-profile-velto', loadComponent: () => import('@features/user/user-profile-velto/user-profile-velto.page') },
  { path: 'edit-profile-1', loadComponent: () => import('@features/user/edit-profile/edit-profile-1/edit-profile-1.page') },
  { path: 'edit-profile-velto', loadComponent: () => import('@features/user/edit-profile/edit-profile-velto/edit-profile-velto.page') },
  { path: 'pet-list', loadComponent: () => import('@features/user/pet/pet-list/pet-list.page') },
  { path: 'input-pet', loadComponent: () => import('@features/user/pet/input-pet/input-pet.page') },
  { path: 'change-password-1', loadComponent: () => import('@features/user/change-password/change-password-1/change-password-1.page') },
  { path: 'subscription-list', loadComponent: () => import('@features/user/subscription-list/subscription-list.page') },
  { path: 'choose-unsubscribe-date', loadComponent: () => import('@features/form/choose-unsubscribe-date/choose-unsubscribe-date.page') },
  { path: 'reset-password-1', loadComponent: () => import('@features/user/reset-password/reset-password-1/reset-password-1.page') },

  // Rewards, vouchers and referrals
  { path: 'member-reward-list', loadComponent: () => import('@features/member/member-reward-list/member-reward-list.page') },
  { path: 'member-reward-detail/:id', loadComponent: () => import('@features/member/member-reward-detail/member-reward-detail.page') },
  { path: 'member-reward-active-list', loadComponent: () => import('@features/member/member-reward-active-list/member-reward-active-list.page') },
  { path: 'member-reward-active-detail/:id', loadComponent: () => import('@features/member/member-reward-active-detail/member-reward-active-detail.page') },
  { path: 'member-reward-history-list', loadComponent: () => import('@features/member/member-reward-history-list/member-reward-history-list.page') },
  { path: 'member-reward-history-detail/:id', loadComponent: () => import('@features/member/member-reward-history-detail/member-reward-history-detail.page') },
  { path: 'voucher-list', loadComponent: () => import('@features/my-voucher/my-voucher/my-voucher.page') },
  { path: 'voucher-detail/:id', loadComponent: () => import('@features/my-voucher-detail/my-voucher-detail/my-voucher-detail.page') },
  { path: 'user-referral', loadComponent: () => import('@features/user-referral/user-referral/user-referral.page') },

  // Media
  { path: 'image-only/:id', loadComponent: () => import('@features/gallery/image-only/image-only.page') },
];

/**
 * Nobody gets past the page that stands before all others, whatever the way. A step through the browser's history ends
 * there; a link does nothing.
 */
const passesBarrier: CanActivateFn = (route) => {
  // The page being asked for goes along, so the answer may differ from one page to the next.
  // Nothing in return means that the way is free. The page that stands in front has to get that
  // answer for itself, unless the loop below leaves it unguarded: a redirect to it is a navigation
  // of its own and comes through this guard again. That second navigation is started by the router
  // and no longer counts as a step through the history, so a barrier found then would end it with
  // a plain refusal.
  const barrier = inject(FirstPage).barrier(pageOf(route));
  // Both `inject` calls stand at the top, before anything that could wait. Angular runs a guard
  // inside an injection context, but that context is gone after the first `await`, and `inject`
  // would throw there. Whoever makes this guard asynchronous has to keep these lines ahead of the
  // waiting. The router serves two ends here: it tells how the present navigation came about, and
  // it turns an address into the `UrlTree` that a guard must return to send the user elsewhere. A
  // bare string is no valid answer from a guard.
  const router = inject(Router);
  // While a guard runs, the current navigation is the one being guarded, so its trigger tells how
  // this very request came about. The browser's back and forward buttons give `popstate`; a router
  // link or a call to `navigate` gives `imperative`. The signal holds null when no navigation is
  // under way, and the `?.` then makes the comparison false, so the request is treated like a
  // link. The value is read once, at the time of asking. Reading it later, after some waiting,
  // could tell of another navigation that has taken its place.
  const isStep = router.currentNavigation()?.trigger === 'popstate';
  // Three answers come out of this line. Without a barrier, `!barrier` is true, the rest is not
  // looked at, and the page opens. With a barrier and a link, it reads false || (false && …),
  // which is false: the navigation is cancelled and the user stays on the present page. With a
  // barrier and a step through the history, the last operand is the result, a `UrlTree`, and the
  // router goes to the barrier instead. In that case the browser has already moved to another
  // entry when the guard is asked, so the user is given a page to land on.
  return !barrier || (isStep && router.parseUrl(pathOf(barrier)));
};
// This runs once, when the module is first loaded, and changes the entries in place, so whoever
// imports `routes` gets them with the guard already in. A page added to the table is covered
// without a word about it there. The loop has to stay below `passesBarrier`: that is a `const`,
// and reading it before its own line has run throws a ReferenceError. Only the top level of the
// table is walked. An entry with `children` would have the guard on itself, but its children would
// get none of their own.
for (const route of routes) {
  // Entries without `loadComponent` are left alone, which means two of them: the empty path and
  // `signed-out`. The empty path only redirects, and the router follows redirects before it asks
  // any guard, so one there would have no effect. `signed-out` can thus be entered even while a
  // barrier stands, and so can `maintenance`, which is left out by its exact path. The rule to
  // remember is that a page given with `component` instead of `loadComponent` goes unguarded, and
  // so does whatever else is added to this condition.
  if (!route.loadComponent || route.path === 'maintenance') continue;
  // The barrier goes in front because the order of the guards is their rank: when several of them
  // object, the router follows the first in the list. `login` ends up with [passesBarrier,
  // toVeltoLogin], `setting` with [passesBarrier] alone. Say that a barrier stands,
  // `velto_enabled` is on and a link leads to `login`: the first guard says false, and the
  // redirect of the second to `/login-velto` is not followed. The other way round, that redirect
  // would win. The `?? []` is for entries without guards, as spreading undefined into an array
  // throws.
  route.canActivate = [passesBarrier, ...(route.canActivate ?? [])];
}

/** Whether some page answers to this address. */
export function hasPage(page: PageRequest): boolean {
  // This only looks into the table: no code is loaded, no guard is asked and nothing is opened. A
  // yes therefore means that the address fits an entry, not that the user would get there, since a
  // barrier or the login guard may still send them elsewhere. The number of parts counts as well
  // as the name. `search` is there both with and without an id, so both forms get a yes, but
  // `home-1` is listed only with an id and gets a no without one. `signed-out` gets a no too, as
  // `routeOf` passes over entries that load nothing.
  return routeOf(page) !== undefined;
}

/** Fetches a page's code before the page is opened. What can't be had now is asked for again then. */
export async function fetchPage(page: PageRequest): Promise<void> {
  // An unknown page makes the chain end in undefined, which `Promise.resolve` turns into a
  // finished promise, so nothing happens and nothing fails. The wrapper is needed for the types
  // too, as a loader may return something other than a promise. A failed import is swallowed by
  // the `catch`, so a caller needn't handle one. After a successful import the browser keeps the
  // module, and the router gets the same one when it calls the loader again. The loaders here need
  // no injection context, and should stay that way, because this call sets none up.
  await Promise.resolve(routeOf(page)?.loadComponent?.()).catch(() => undefined);
}

/**
 * Compares by hand what the router would otherwise find out only by navigating. What comes back is
 * the entry of the table itself, not a copy, so callers must not change it: the router works with
 * the same object. Undefined stands for an unknown name as well as for a known one with the wrong
 * number of parts. Upper and lower case count as different. Guards, redirects and `pathMatch` play
 * no part here, and the values of parameters are neither checked nor handed back, so callers learn
 * which page it is, but not with which id.
 */
function routeOf(page: PageRequest): Route | undefined {
  // An address such as `/search/5?from=menu` becomes `/search/5`, then `search/5`, then ['search',
  // '5']. The query has to go first, because a slash inside one of its values would otherwise be
  // counted as a further part of the path. The `slice(1)` relies on the address starting with a
  // slash; left in, that slash would put an empty text in front, and the three parts would no
  // longer fit `search/:id`. The list is never empty, as splitting an empty text at a slash still
  // gives one empty part.
  const address = pathOf(page).split('?')[0].slice(1).split('/');
  // The first entry that fits wins, so the order of the table would matter if two entries could
  // answer to the same address. Paths that share their first part, such as `search` and
  // `search/:id`, or the two that begin with `vendor-product-list-1`, are told apart by their
  // number of parts. A new entry with the same first part and the same number of parts as an older
  // one would be hidden behind it if a parameter of the older one takes in the fixed text of the
  // new one. Such an entry has to stand further up.
  return routes.find(({ path, loadComponent }) => {
    // Paths are cut in the same way as the address, so that both lists can be compared place by
    // place: `vendor-product-list-1/:vendor_id/:id` gives three parts, `donation` gives one. The
    // type of a route allows it to have no path at all. Such an entry gets an empty list, which
    // can't be as long as an address with its one part or more, and so never fits. The empty path
    // is another matter: it isn't undefined, so it is split into one empty part, just as the
    // address `/` is.
    const parts = path?.split('/') ?? [];
    // The first condition keeps out the empty path, which would otherwise fit `/`. The lengths
    // must agree before the parts are compared, because `every` walks the pattern alone: `search`
    // would fit ['search', '5'], and `search/:id` would fit ['search'], as a part with a colon is
    // accepted without a look at the address. For `/vendor-product-list-1/7/12` there are three
    // parts; the entry with `:id` alone has two and drops out, while the one with `:vendor_id/:id`
    // has three, its first part is equal, and the 7 and the 12 fall to the parameters.
    return (
      loadComponent !== undefined &&
      parts.length === address.length &&
      parts.every((part, index) => part.startsWith(':') || part === address[index])
    );
  });
}
