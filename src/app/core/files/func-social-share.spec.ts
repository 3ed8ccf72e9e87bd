/*
 * Runs the sharing service against fakes that write down what reaches the share sheet and which
 * addresses are opened, so each test compares those two lists with what a record should lead to. A
 * fresh service and empty lists come before each test. One switch makes the fake sheet reject, and
 * one test holds the sheet open to check what happens meanwhile.
 */
import { TestBed } from '@angular/core/testing';
import { AppData } from '@core/client/app-data';
import { FuncGeneral } from '@core/overlays/func-general';
import { OutsideApps } from '@device/outside-apps';
import { Share, Sharing } from '@device/sharing';
import { FuncSocialShare, SharingRecord } from './func-social-share';

describe('FuncSocialShare', () => {
  const store = 'https://store.example/app';
  const sheet = { subject: 'Share App Brew & Co', chooserTitle: 'Complete action using' };
  let shared: Share[];
  let opened: (string | undefined)[];
  let willShare: boolean;
  let funcSocialShare: FuncSocialShare;

  beforeEach(() => {
    shared = [];
    opened = [];
    willShare = true;
    const share = async (what: Share) => {
      // Noted before the rejection, so a cancelled share still counts as an attempt.
      shared.push(what);
      if (!willShare) throw new Error('Share canceled');
    };
    TestBed.configureTestingModule({
      providers: [
        {
          provide: Sharing,
          useValue: { share, copies: async (files: string[]) => files, isAvailable: true },
        },
        { provide: FuncGeneral, useValue: {} },
        { provide: OutsideApps, useValue: { open: async (address?: string) => opened.push(address) } },
        { provide: AppData, useValue: { appName: 'Brew & Co', appAndroidUrl: store, defaultShareLength: 5 } },
      ],
    });
    // Injected only after the fakes are provided, because the service takes its dependencies as it
    // is constructed.
    funcSocialShare = TestBed.inject(FuncSocialShare);
    vi.spyOn(console, 'info').mockReturnValue();
    vi.spyOn(console, 'warn').mockReturnValue();
  });

  afterEach(() => vi.restoreAllMocks());

  // The limit of 5 counts code points: "🍵 and cake" keeps the cup, the blank and "and", although
  // the cup alone takes two UTF-16 units. Left-out fields get defaults, and the default message is
  // not cut. Empty ones stay empty, and with neither text nor files the sheet is not opened at
  // all.
  it.each<[string, SharingRecord, Share[]]>([
    ['the defaults', {}, [{ ...sheet, text: `Use this app: ${store}` }]],
    ['a link alone', { url: 'https://a.example' }, [{ ...sheet, text: 'Use this app: https://a.example' }]],
    ['empty fields', { message: '', subject: '', url: null }, []],
    ['a long message', { message: '🍵 and cake', url: '' }, [{ ...sheet, text: '🍵 and' }]],
    ['no empty files', { message: 'Tea', url: '', file: ['', null] }, [{ ...sheet, text: 'Tea' }]],
    [
      'text before files',
      { message: 'Tea', url: '', file: 'https://a.example/tea.jpg' },
      [
        { ...sheet, text: 'Tea' },
        { ...sheet, files: ['https://a.example/tea.jpg'] },
      ],
    ],
  ])('shares %s', async (_, record, expected) => {
    await funcSocialShare.shareSocial(record);
    expect(shared).toEqual(expected);
  });

  // The record has no message, so the default text goes first; its rejection skips the step that
  // would share the file.
  it('shares no files after the user has shared with nobody', async () => {
    willShare = false;
    await funcSocialShare.shareSocial({ file: 'https://a.example/tea.jpg' });
    expect(shared).toHaveLength(1);
  });

  it('fetches files while the text is shared, and shares the text without them, too', async () => {
    let goOn = () => {};
    // Taken before the spy replaces it; read later, it would be the spy itself and call itself
    // without end.
    const { share } = TestBed.inject(Sharing);
    vi.spyOn(TestBed.inject(Sharing), 'share').mockImplementation(async (what) => {
      await share(what);
      await new Promise<void>((resolve) => (goOn = resolve));
    });
    const copies = vi.spyOn(TestBed.inject(Sharing), 'copies').mockRejectedValue(new Error('No network'));
    const sharing = funcSocialShare.shareSocial({
      message: 'Tea',
      url: '',
      file: 'https://a.example/tea.jpg',
    });
    // The sheet is still open here: the mock has noted the text but waits for goOn, so the failed
    // copies have not been reported yet.
    await vi.waitFor(() => expect(shared).toEqual([{ ...sheet, text: 'Tea' }]));
    expect(copies).toHaveBeenCalledWith(['https://a.example/tea.jpg']);
    expect(console.warn).not.toHaveBeenCalled();
    goOn();
    await sharing;
    expect(shared).toHaveLength(1);
    expect(console.warn).toHaveBeenCalledOnce();
  });

  // Five calls leave four entries, since the first article has neither message nor link. The
  // referral text stays whole beyond 5 characters, and its file is dropped.
  it('gives articles, products and referral codes their own words', async () => {
    await funcSocialShare.shareArticle({ subject: '', url: '' });
    await funcSocialShare.shareArticle({ subject: '', message: 'Tea', url: '' });
    await funcSocialShare.shareProduct({ message: 'Cup', url: '' });
    await funcSocialShare.shareReferralCode({
      message: 'My code is TEA-4711',
      file: 'https://a.example/x.jpg',
    });
    await funcSocialShare.shareReferralCode({});
    expect(shared).toEqual([
      { subject: 'Share Article', chooserTitle: 'Share this article using', text: 'Tea' },
      { subject: 'Share Product', chooserTitle: 'Share this product using', text: 'Cup' },
      { ...sheet, text: 'My code is TEA-4711' },
      { ...sheet, text: 'Download the app at ' },
    ]);
  });

  // Empty parts leave no parameter behind, so the first address has no question mark. Blanks
  // become %20, not a plus sign.
  it.each<[SharingRecord, string]>([
    [{ appName: 'email', to: 'ann@a.example', subject: '', message: '' }, 'mailto:ann@a.example'],
    [
      { appName: 'email', to: ['ann@a.example', 'bo@a.example'], subject: 'A & B', message: 'C D' },
      'mailto:ann@a.example,bo@a.example?subject=A%20%26%20B&body=C%20D',
    ],
    [{ appName: 'whatsapp', message: 'Hi', url: 'u' }, 'https://wa.me/?text=Hi%20u'],
    [{ appName: 'sms', phoneNumber: '123', message: 'Hi', url: 'u' }, 'sms:123?&body=Hi%20u'],
  ])('writes %j', async (record, address) => {
    await funcSocialShare.shareSocial(record);
    expect(opened).toEqual([address]);
    expect(shared).toEqual([]);
  });

  // Without a number no address is built, and the share sheet does not step in instead.
  it('sends no SMS to nobody', async () => {
    await funcSocialShare.shareSocial({ appName: 'sms' });
    expect([...opened, ...shared]).toEqual([]);
  });

  // Only digits survive in the number: "+62 812-34" becomes 6281234. A missing message adds no
  // text parameter.
  it.each([
    [{ phone_no: '+62 812-34', message: 'A & B' }, 'https://wa.me/6281234?text=A%20%26%20B'],
    [{ phone_no: '6281234' }, 'https://wa.me/6281234'],
    [{ message: 'Hi' }, 'https://wa.me/?text=Hi'],
  ])('opens the WhatsApp chat for %j', async (chat, address) => {
    await funcSocialShare.shareToWhatsapp(chat);
    expect(opened).toEqual([address]);
  });
});
