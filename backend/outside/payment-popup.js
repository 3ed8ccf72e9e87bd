// Stands in for the payment service's popup: asks how the payment shall end, and tells the application.
const { origin } = new URL(document.currentScript.src);

/** The token names the client app and the order. */
const settle = (token) => {
  // A token "abc/17" settles order 17 of the client app abc.
  const [uuid, order] = token.split('/');
  return fetch(`${origin}/v1/payment-success?${new URLSearchParams({ uuid, order })}`);
};

window.snap = {
  pay(token, { onSuccess, onPending, onError, onClose } = {}) {
    const popup = document.createElement('dialog');
    popup.setAttribute('aria-label', 'Payment');
    popup.style.cssText = 'width:300px;border:0;border-radius:16px;padding:24px;font:16px sans-serif';
    popup.innerHTML = '<h2 style="margin:0 0 4px;font-size:20px">Payment</h2><p>No money moves here.</p>';

    // Stands until a button replaces it, so leaving the dialog with Escape counts as closing.
    let outcome = onClose;
    const choices = [
      ['Pay now', onSuccess, { status_code: '200', transaction_status: 'settlement' }],
      ['Pay later', onPending, { status_code: '201', transaction_status: 'pending' }],
      ['Let it fail', onError, { status_code: '407', transaction_status: 'expire' }],
      ['Close', onClose],
    ];
    for (const [label, callback, result] of choices) {
      const button = popup.appendChild(document.createElement('button'));
      button.textContent = label;
      button.style.cssText =
        'display:block;width:100%;margin-top:8px;padding:12px;border:0;border-radius:8px;font:inherit;background:#0f5c57;color:#fff';
      button.onclick = async () => {
        // Waits for the server to record the payment, so that the application already finds the
        // order paid when onSuccess runs.
        if (callback === onSuccess) await settle(token);
        // Only noted here and called in onclose. "Close" has no result, so its callback gets
        // undefined instead of an order.
        outcome = () => callback?.(result && { ...result, order_id: token });
        popup.close();
      };
    }
    // All endings pass through here, by button or by key. The dialog leaves the page before the
    // application is told, so its callback can open another.
    popup.onclose = () => {
      popup.remove();
      outcome?.();
    };
    document.body.append(popup);
    popup.showModal();
  },
};
