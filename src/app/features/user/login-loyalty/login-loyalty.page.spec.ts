import { TestBed } from '@angular/core/testing';
import { ApiService } from '@core/backend/api-service';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { DevicePlatform } from '@device/device-platform';
import LoginLoyaltyPage from './login-loyalty.page';

const member = { balance: 12_000, reward: 40, code: 'SE40' };

describe('LoginLoyaltyPage', () => {
  const post = vi.fn();
  const dismiss = vi.fn();
  const popPage = vi.fn();

  /** The window as the profile page opens it. */
  function openWindow() {
    TestBed.configureTestingModule({
      providers: [
        { provide: ApiService, useValue: { post } },
        { provide: DevicePlatform, useValue: { isPreview: true } },
        { provide: PageNavProvider, useValue: { popPage } },
      ],
    });
    TestBed.overrideComponent(LoginLoyaltyPage, { set: { template: '', imports: [] } });
    const fixture = TestBed.createComponent(LoginLoyaltyPage);
    fixture.componentRef.setInput('loyalty_app_integration', 'island-points');
    fixture.componentRef.setInput('loyalty_merchant_code', 'KLB');
    fixture.componentRef.setInput('user', { id: 501, email: 'sanna@kelombari.example' });
    const modal = Object.assign(document.createElement('ion-modal'), { dismiss });
    document.body.append(modal);
    modal.append(fixture.nativeElement as HTMLElement);
    return { page: fixture.componentInstance, modal };
  }

  beforeEach(() => vi.resetAllMocks());

  it('links the account of the user, and hands back what the program knows of its member', async () => {
    const { page } = openWindow();
    post.mockResolvedValue({ err_code: 0, data: member });
    page['email'].set('sanna@points.example');
    page['password'].set('heron');
    await page['connectLoyalty']();
    expect(post.mock.calls).toEqual([
      [
        'post_login_loyalty',
        {
          app_integration: 'island-points',
          email_integration: 'sanna@kelombari.example',
          email: 'sanna@points.example',
          phone: '',
          password: 'heron',
          merchant_code: 'KLB',
          user_id: 501,
        },
      ],
    ]);
    expect(dismiss.mock.calls).toEqual([[member]]);
  });

  it('leaves the page below alone when the answer comes after the window was closed', async () => {
    const { page, modal } = openWindow();
    post.mockImplementation(() => {
      modal.remove();
      return Promise.resolve({ err_code: 0, data: member });
    });
    await page['connectLoyalty']();
    expect([...dismiss.mock.calls, ...popPage.mock.calls]).toEqual([]);
  });
});
