import { BrowserWindow } from './browser-window';

describe('BrowserWindow', () => {
  const payment = 'https://wallet.example/pay?back=https://api.example/v1/wallet/done';
  const done = 'http://www.api.example//v1/wallet/done?order=7';
  const dismiss = vi.fn(async () => undefined);
  let browser: BrowserWindow;

  beforeEach(() => {
    dismiss.mockClear();
    browser = new BrowserWindow(dismiss);
    browser.hasLoaded(payment);
  });

  it('closes at the page it waits for, not at one that only mentions it', async () => {
    const reached = browser.closeAt('v1/wallet/done');
    await Promise.resolve();
    expect(dismiss).not.toHaveBeenCalled();

    browser.hasLoaded(done);
    expect(await reached).toBe(true);
    expect(dismiss).toHaveBeenCalledOnce();
  });

  it('tells when the user closes it first', async () => {
    const reached = browser.closeAt('v1/wallet/done');
    browser.hasClosed();
    expect(await reached).toBe(false);
    await browser.close();
    expect(dismiss).not.toHaveBeenCalled();
  });

  it.each([
    ['after the page was shown', [done, 'https://api.example/thanks'], true],
    ['before', [], false],
  ])('waits for the user to close it %s', async (_, pages, expected) => {
    pages.forEach((page) => browser.hasLoaded(page));
    const seen = browser.closedAfter('v1/wallet/done');
    browser.hasClosed();
    expect(await seen).toBe(expected);
  });
});
