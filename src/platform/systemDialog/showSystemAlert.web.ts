/*
 * Builds a modal dialog from plain DOM elements and turns the way it closes into a boolean. The
 * buttons don't settle the promise themselves: they close the dialog with a return value, and the
 * close handler reads that value, so there is a single way out.
 */
import type { SystemAlert } from './types';

/**
 * Strings among the children become text nodes, so markup in a title or message shows as typed.
 */
function create<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, ...children: (Node | string)[]) {
  const element = document.createElement(tag);
  element.style.cssText = style;
  element.append(...children);
  return element;
}

/** A plain sheet that looks like the system's, not like the app's. */
export function showSystemAlert({ title, message, confirmLabel, cancelLabel }: SystemAlert): Promise<boolean> {
  return new Promise((resolve) => {
    const dialog = create(
      'dialog',
      'width: 280px; padding: 0; border: 0; border-radius: 14px; background: #f2f2f4; color: #111; font: 14px/1.35 system-ui, sans-serif; text-align: center',
    );

    function createButton(label: string, isConfirming: boolean) {
      const button = create(
        'button',
        `flex: 1; min-height: 46px; border: 0; background: #f2f2f4; color: #0a5fd1; cursor: pointer; font: inherit; font-size: 16px; font-weight: ${isConfirming ? 600 : 400}; outline-offset: -4px`,
        label,
      );
      button.onclick = () => dialog.close(isConfirming ? 'confirmed' : '');
      return button;
    }

    // A missing or empty cancel label leaves one button.
    const buttons = [...(cancelLabel ? [createButton(cancelLabel, false)] : []), createButton(confirmLabel, true)];
    dialog.append(
      create('h2', 'margin: 20px 16px 6px; font-size: 17px; font-weight: 600; overflow-wrap: anywhere', title),
      create('p', 'margin: 0 16px 18px; white-space: pre-wrap; overflow-wrap: anywhere', message ?? ''),
      create('div', 'display: flex; gap: 1px; padding-top: 1px; background: #cfcfd4', ...buttons),
    );
    dialog.role = 'alertdialog';
    dialog.ariaLabel = title;
    // Escape closes the dialog too, without setting a return value, so it counts as cancelling.
    dialog.onclose = () => {
      dialog.remove();
      resolve(dialog.returnValue === 'confirmed');
    };
    // showModal throws on a dialog that is not in the document, so it is attached first.
    document.body.append(dialog);
    dialog.showModal();
  });
}
