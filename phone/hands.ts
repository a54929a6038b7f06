import type { View } from './native/views';
import type { Phone } from './phone';

const textOf = ({ name, props, children }: View): string => (name === 'RCTRawText' ? (props.text ?? '') : children.map(textOf).join(''));

/** All texts on the phone, in the order in which they are drawn: what lies on top comes last. */
export const textsOn = (phone: Phone) =>
  phone.views
    .all()
    .map((path) => path.at(-1)!)
    .filter(({ name }) => name === 'RCTRawText')
    .map(({ props }) => props.text ?? '');

/** The topmost view with this label or text. */
function find(phone: Phone, name: string, fits: (view: View) => boolean = () => true): View {
  const found = phone.views
    .all()
    .map((path) => path.at(-1)!)
    .findLast((view) => view.name !== 'RCTRawText' && fits(view) && (view.props.accessibilityLabel ?? textOf(view)) === name);
  if (!found) throw new Error(`Nothing is called “${name}”. There is: ${textsOn(phone).join(' | ')}`);
  return found;
}

/** Presses what has this name and lets the phone do what follows. The finger always meets the same spot of the glass. */
export async function press(phone: Phone, name: string, milliseconds = 1000) {
  const view = find(phone, name);
  const touch = { identifier: 0, target: view.tag, timestamp: phone.clock.now, pageX: 10, pageY: 10, locationX: 5, locationY: 5 };
  phone.views.tell(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
  phone.views.tell(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  await phone.clock.pass(milliseconds);
}

export async function type(phone: Phone, name: string, text: string) {
  const field = find(phone, name, (view) => view.name === 'AndroidTextInput');
  phone.views.tell(field, 'topFocus');
  phone.views.tell(field, 'topChange', { text, eventCount: 1 });
  phone.views.tell(field, 'topBlur');
  await phone.clock.pass(100);
}
