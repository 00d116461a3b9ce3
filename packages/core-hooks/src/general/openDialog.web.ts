import { Config } from 'core-config';
import { type FontFace, generate, getColor } from 'core-theme';
import type { Alert, AlertButton } from 'react-native';

import { closeInBrowser } from '../navigation/closeInBrowser';

const write = <Name extends keyof HTMLElementTagNameMap>(name: Name, text: string, face: FontFace, style: string) => {
  const element = document.createElement(name);
  element.textContent = text;
  element.style.cssText = `margin:0;font-family:${face};${style}`;
  return element;
};

/** Browsers have no dialog with buttons of one's own, hence one in the look of the phone's. */
export const openDialog: typeof Alert.alert = (title, message, buttons = [{ text: 'OK' }], options = {}) => {
  const theme = generate(Config.APP).light;
  const colorOf = ({ style }: AlertButton) => getColor(theme, style === 'destructive' ? 'status.error' : 'textPrimary');

  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.style.cssText =
    'box-sizing:border-box;width:min(312px,calc(100vw - 48px));margin:auto;padding:24px 24px 12px;border:0;border-radius:16px;box-shadow:0 0 0 100vmax #0006';
  const close = () => {
    forget();
    dialog.close();
    dialog.remove();
  };
  const dismiss = () => {
    if (!options.cancelable) return;
    close();
    options.onDismiss?.();
  };

  const row = document.createElement('div');
  row.style.cssText = 'display:flex;flex-wrap:wrap;justify-content:flex-end;gap:4px;margin:16px -12px 0';
  for (const button of buttons) {
    const look = `padding:12px;border:0;border-radius:8px;background:none;font-size:14px;color:${colorOf(button)};cursor:pointer`;
    const element = write('button', button.text ?? 'OK', button.style === 'cancel' ? 'NeueMedium' : 'NeueHeavy', look);
    element.onclick = () => {
      close();
      button.onPress?.();
    };
    row.append(element);
  }

  dialog.append(write('h2', title, 'NeueHeavy', `font-size:18px;line-height:24px;color:${theme.colors.textPrimary}`));
  if (message) {
    const look = `padding-top:8px;font-size:14px;line-height:20px;color:${theme.colors.textBody}`;
    dialog.append(write('p', message, 'NeueRegular', look));
  }
  dialog.append(row);
  dialog.oncancel = (event) => {
    event.preventDefault();
    dismiss();
  };
  dialog.onclick = ({ target }) => {
    if (target === dialog) dismiss();
  };
  const forget = closeInBrowser(dismiss);
  document.body.append(dialog);
  dialog.showModal();
};
