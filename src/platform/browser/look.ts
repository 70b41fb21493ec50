import { element } from './element';
import { fallbackFonts } from './fallbackFonts';

const css = `
.vq-layer, .vq-layer * { box-sizing: border-box; margin: 0; font-family: Barlow-SemiBold, Barlow, ${fallbackFonts}; -webkit-tap-highlight-color: transparent; }
.vq-layer { color: #fff; border: 0; padding: 0; }

.vq-dialog { background: #1b2541; width: min(312px, calc(100% - 32px)); max-width: none; max-height: calc(100% - 32px); margin: auto; padding: 24px 20px 20px; border-radius: 16px; box-shadow: 0 16px 48px rgba(15, 2, 49, 0.6), inset 0 0 0 1px rgba(255, 255, 255, 0.08); outline: none; overflow: auto; overscroll-behavior: contain; }
.vq-dialog::backdrop { background: rgba(15, 2, 49, 0.72); }
.vq-dialog[open] { animation: vq-grow 160ms cubic-bezier(0.2, 0.8, 0.3, 1); }
.vq-dialog[open]::backdrop { animation: vq-fade 160ms ease-out; }
.vq-sheet { width: 100%; max-height: calc(100% - 24px); margin: auto 0 0; border-radius: 20px 20px 0 0; }
.vq-sheet[open] { animation-name: vq-rise; animation-duration: 220ms; }
.vq-sheet > * { max-width: 420px; margin-left: auto; margin-right: auto; }

.vq-title { font: 18px/24px Barlow-Bold, Barlow, ${fallbackFonts}; text-align: center; overflow-wrap: anywhere; }
.vq-text { font: 14px/20px Barlow-Regular, Barlow, ${fallbackFonts}; color: rgba(255, 255, 255, 0.8); text-align: center; margin-top: 8px; white-space: pre-line; overflow-wrap: anywhere; }
.vq-buttons { display: flex; flex-wrap: wrap; gap: 12px; margin-top: 20px; }
.vq-button { flex: 1 1 112px; min-height: 44px; padding: 8px 16px; border: 0; border-radius: 28px; font: 15px/18px Barlow-Bold, Barlow, ${fallbackFonts}; letter-spacing: 0.3px; text-transform: uppercase; text-align: center; text-decoration: none; color: #fff; background: rgba(255, 255, 255, 0.1); cursor: pointer; display: flex; align-items: center; justify-content: center; }
.vq-button.vq-main { color: #220027; background: linear-gradient(#e8d3af, #cda777); }
.vq-button:active, .vq-row:active { opacity: 0.7; }
.vq-layer :focus-visible { outline: 2px solid #94cbff; outline-offset: 2px; }

.vq-input { width: 100%; min-height: 48px; margin-top: 16px; padding: 8px 16px; border: 1px solid rgba(255, 255, 255, 0.2); border-radius: 12px; background: rgba(0, 0, 0, 0.25); color: #fff; color-scheme: dark; font-size: 16px; text-align: center; }
.vq-quote { margin-top: 16px; padding: 12px 16px; max-height: 40vh; overflow: auto; border-radius: 12px; background: rgba(255, 255, 255, 0.06); font: 14px/20px Barlow-Regular, Barlow, ${fallbackFonts}; white-space: pre-line; overflow-wrap: anywhere; user-select: text; }
.vq-picture { display: block; margin: 16px auto 0; max-width: 100%; max-height: 30vh; border-radius: 12px; }
.vq-row { display: flex; align-items: center; justify-content: space-between; gap: 16px; width: 100%; min-height: 48px; padding: 8px 0; border: 0; border-bottom: 1px solid rgba(255, 255, 255, 0.08); background: none; color: #fff; font: 15px/20px Barlow-SemiBold, Barlow, ${fallbackFonts}; text-align: left; cursor: pointer; }
.vq-row small { font: 13px/18px Barlow-Regular, Barlow, ${fallbackFonts}; color: rgba(255, 255, 255, 0.7); text-align: right; }
.vq-switch { flex: none; appearance: none; width: 44px; height: 26px; border-radius: 13px; background: rgba(255, 255, 255, 0.2); cursor: pointer; transition: background 120ms; }
.vq-switch::before { content: ""; display: block; width: 20px; height: 20px; margin: 3px; border-radius: 10px; background: #fff; transition: transform 120ms; }
.vq-switch:checked { background: #01932a; }
.vq-switch:checked::before { transform: translateX(18px); }

.vq-toast { position: fixed; inset: auto 0 max(48px, 8%, var(--foot)) 0; width: fit-content; max-width: min(420px, calc(100% - 48px)); margin: 0 auto; padding: 10px 18px; border-radius: 22px; background: #f3e9ff; color: #220027; font: 14px/20px Barlow-SemiBold, Barlow, ${fallbackFonts}; text-align: center; overflow-wrap: anywhere; box-shadow: 0 6px 24px rgba(15, 2, 49, 0.5); pointer-events: none; z-index: 2147483647; animation: vq-rise-a-little 160ms ease-out; }
/* At the table the lower half is the player's hand; over a sheet it is what the toast speaks about. */
@media (orientation: landscape) { .vq-toast { inset: 8px 0 auto; } }
:root:has([aria-modal="true"], .vq-dialog[open]) .vq-toast { inset: 16px 0 auto; }

.vq-notice { position: fixed; inset: 12px 12px auto; max-width: 420px; margin: 0 auto; padding: 12px 16px; border-radius: 16px; background: #f3e9ff; color: #220027; font-size: 14px; line-height: 20px; text-align: left; display: grid; gap: 2px; box-shadow: 0 8px 32px rgba(15, 2, 49, 0.6); z-index: 2147483646; cursor: pointer; overflow-wrap: anywhere; animation: vq-drop 220ms cubic-bezier(0.2, 0.8, 0.3, 1); }
.vq-notice strong { font-family: Barlow-Bold, Barlow, ${fallbackFonts}; }
.vq-notice span { font-family: Barlow-Regular, Barlow, ${fallbackFonts}; }

@keyframes vq-drop { from { transform: translateY(-120%); } }
@keyframes vq-fade { from { opacity: 0; } }
@keyframes vq-grow { from { opacity: 0; transform: scale(0.9); } }
@keyframes vq-rise { from { transform: translateY(100%); } }
@keyframes vq-rise-a-little { from { opacity: 0; transform: translateY(12px); } }
@media (prefers-reduced-motion: reduce) { .vq-layer, .vq-layer::backdrop { animation: none !important; } }
`;

let dressed = false;

/** What the phone's system draws elsewhere is drawn on the page, in the app's own look. */
export function dressPage(): void {
  if (dressed) return;
  dressed = true;
  document.head.append(element('style', { textContent: css }));
}
