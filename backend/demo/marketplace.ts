import type { ClientRecord } from '../client/client-record';
import { words } from '../client/texts';
import { demo } from './demo';
import { joined } from './joined';
import { market } from './market';

/**
 * The night market of the same island, at `?uuid=demo-marketplace`: twenty vendors, whose goods may not
 * lie in one cart. People sign in by phone number here: Yusra's is 0812 0000 4420, Sanna's 0812 0000 4431.
 */
export const marketplace: ClientRecord = {
  ...demo,
  uuid: 'demo-marketplace',
  app: { ...demo.app, company_id: 1500, app_name: 'Kelombari Night Market', home_id: 280 },
  theme: {
    primary: '#E8A33D',
    secondary: '#E2673F',
    tertiary: '#8FB8C9',
    success: '#7CC79A',
    warning: '#F0C24B',
    danger: '#F07A6A',
    dark: '#0B1220',
    medium: '#8C97AC',
    light: '#27324A',
    menu_background: '#0B1220',
    menu_text: '#F3E9D6',
    header_background: '#131C30',
    header_text: '#F6DFB0',
    footer_background: '#0B1220',
    footer_text: '#F6DFB0',
    page: '#10182A',
    title: '#F7F0E2',
    subtitle: '#A5AFC4',
    content: '#DCE1EC',
    price: '#F0B75A',
    subprice: '#A5AFC4',
    badge: '#E2673F',
    divider: '#2B3750',
    toggle: '#E8A33D',
    icon: '#E8A33D',
    input_background: '#1B2640',
    input_text: '#F7F0E2',
    gallery_background: '#0B1220',
    card_background: '#1B2640',
    item_background: '#161F34',
    fab: '#E2673F',
    image_overlay: '#060B16AA',
    image_text: '#FFF3DC',
    alert_background: '#1F2B47',
    alert_heading: '#F7F0E2',
    alert_body: '#DCE1EC',
    home_shortcut_background: '#E8A33D',
    home_shortcut_text: '#10182A',
  },
  options: {
    ...demo.options,
    vendor_enabled: true,
    multi_vendor_enabled: true,
    phone_number_login_enabled: true,
    otp_sms_login_enabled: true,
    otp_wa_login_enabled: true,
  },
  users: demo.users.map((user) => (user.id === 501 ? { ...user, phone: '81200004431' } : user)),
  menu: [280, 3050, 281, 282, 14],
  vendors: market.vendors,
  posts: { ...demo.posts, ...market.posts },
  texts: joined(demo.texts, market.texts),
  terms: joined(demo.terms, market.terms, {
    280: {
      title: words('Night market', 'Pasar malam', 'Marché de nuit'),
      feature_type: 'home-13',
      icon_code: 'moon-outline',
      featured_image_path: '/pictures/lanterns.svg',
      children: [3050, 281, 282, 14],
    },
  }),
};
