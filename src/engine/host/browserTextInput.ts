import type { OpenInput, TextInput, TypedField } from '../controls/TextInput';
import { fontFamily } from '../text/canvas';
import { clock } from '../time/Clock';
import { pageArea, type ToPage } from './pageArea';

/** Milliseconds after which a phone's keyboard has gone. */
const keyboardCloses = 400;

/** The `keyCode` of keys that compose a character. Safari says of the return key that ends it that nothing is being composed any more. */
const composingKey = 229;

/** If a design unit has fewer CSS pixels, a phone's keyboard has left so little of the page that the field's letters can't be read. */
const smallestScale = 0.3;

/** The input's look while the game is that small: a line above the keyboard. */
const lineLook = {
  left: '0',
  top: 'calc(100% - 44px)',
  width: '100%',
  height: '44px',
  padding: '0 16px',
  transform: 'none',
  fontSize: '20px',
  lineHeight: '44px',
  textAlign: 'left',
  color: '#000',
  background: '#fff',
};

/**
 * Lets players type in an input element of the page, which lies over the field's letters. It closes when the return key is pressed or when
 * it loses the focus.
 */
export function browserTextInput(toPage: ToPage): TextInput {
  return { open: (field) => open(field, toPage) };
}

function open(field: TypedField, toPage: ToPage): OpenInput {
  const input = document.createElement(field.lineHeight > 0 ? 'textarea' : 'input');
  if (input instanceof HTMLInputElement) input.type = field.password ? 'password' : 'text';
  input.inputMode = field.digits ? 'numeric' : 'text';
  input.autocomplete = 'off';
  input.spellcheck = false;
  input.enterKeyHint = 'done';
  input.placeholder = field.placeholder;
  input.value = field.text;
  if (Number.isFinite(field.maxLength)) input.maxLength = field.maxLength;
  Object.assign(input.style, {
    position: 'fixed',
    boxSizing: 'border-box',
    margin: '0',
    border: 'none',
    outline: 'none',
    resize: 'none',
    overflow: 'hidden',
    transformOrigin: '0 0',
    fontFamily,
    fontWeight: 'bold',
    userSelect: 'text',
  });
  const place = () => {
    const { left, top, width, height, turn, scale } = pageArea(field.node, toPage);
    const look = {
      left: `${left}px`,
      top: `${top}px`,
      width: `${width}px`,
      height: `${height}px`,
      padding: '0',
      transform: `rotate(${turn}rad)`,
      fontSize: `${field.fontSize * scale}px`,
      lineHeight: field.lineHeight > 0 ? `${field.lineHeight * scale}px` : 'normal',
      textAlign: field.align,
      color: `#${field.color.toString(16).padStart(6, '0')}`,
      background: 'transparent',
    };
    Object.assign(input.style, scale < smallestScale ? lineLook : look);
  };

  const listening = new AbortController();
  const { signal } = listening;
  // While a character is still being composed, for example in Chinese, the text isn't final yet.
  input.addEventListener('input', (event) => (event as InputEvent).isComposing || field.type(input.value), { signal });
  input.addEventListener('compositionend', () => field.type(input.value), { signal });
  input.addEventListener(
    'keydown',
    (event) => {
      const { key, isComposing, keyCode } = event as KeyboardEvent;
      if (key !== 'Enter' || isComposing || keyCode === composingKey) return;
      event.preventDefault();
      field.submit();
    },
    { signal },
  );
  const leave = () => {
    // A word that is still being composed would be lost: some browsers only end it after the input has gone.
    field.type(input.value);
    field.leave();
  };
  input.addEventListener('blur', leave, { signal });
  // A touch on the canvas wouldn't take the focus away by itself.
  document.addEventListener('pointerdown', (event) => event.target !== input && leave(), { signal, capture: true });
  // When the phone's keyboard opens, the page changes its size. The scene is adjusted first, then the input.
  window.addEventListener('resize', () => requestAnimationFrame(place), { signal });

  place();
  document.body.append(input);
  input.focus();
  // Nothing could be typed into a full field, so its text is selected and the next key replaces it.
  if (field.text.length >= field.maxLength) input.select();
  return {
    write: (text) => {
      input.value = text;
    },
    close: () => {
      listening.abort();
      input.remove();
      clock.after(keyboardCloses, movePageBack);
    },
  };
}

/** iPhones push the page up to show an input above the keyboard, and sometimes leave it there. Nobody could scroll it back. */
function movePageBack(): void {
  if (document.activeElement === document.body) scrollTo(0, 0);
}
