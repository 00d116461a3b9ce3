const FRAME =
  'box-sizing:border-box;width:min(480px,100vw);max-width:none;margin:auto auto 0;padding:24px 20px 32px;border:0;border-radius:20px 20px 0 0;font:16px/1.4 system-ui,sans-serif;color:#1b1f2a;background:#fff;box-shadow:0 0 0 100vmax #0008';
const BUTTON =
  'display:block;width:100%;min-height:48px;margin-top:10px;padding:12px;border:1px solid #c9c9c2;border-radius:10px;font:inherit;font-weight:600;color:inherit;background:none;cursor:pointer';

let sheet: HTMLDialogElement | undefined;

export function hideSampleSheet() {
  sheet?.close();
  sheet?.remove();
  sheet = undefined;
}

/**
 * Stands where a provider's own sheet would be, with a button for everything that can come of it. It stays, and takes no
 * second press, until it is hidden or shown with other buttons.
 */
export function showSampleSheet(title: string, ways: Record<string, () => void>, dismiss: () => void) {
  // Unit tests have no page to draw on; they say what comes of the sheet.
  if (typeof document === 'undefined') return;
  hideSampleSheet();
  const dialog = document.createElement('dialog');
  sheet = dialog;
  dialog.style.cssText = FRAME;
  dialog.setAttribute('aria-label', title);
  const heading = document.createElement('h2');
  heading.textContent = title;
  heading.style.cssText = 'margin:0 0 8px;font-size:18px';
  dialog.append(heading);
  const choose = (act: () => void) => {
    if (dialog.inert) return;
    dialog.inert = true;
    dialog.style.opacity = '0.6';
    act();
  };
  for (const [name, act] of Object.entries(ways)) {
    const button = document.createElement('button');
    button.textContent = name;
    button.style.cssText = BUTTON;
    button.onclick = () => choose(act);
    dialog.append(button);
  }
  dialog.oncancel = (event) => {
    event.preventDefault();
    choose(dismiss);
  };
  document.body.append(dialog);
  dialog.showModal();
}
