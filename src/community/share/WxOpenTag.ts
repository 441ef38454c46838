import type { PropType } from 'vue';
import { defineComponent, h } from 'vue';

import { showErrorMessage } from '@/api/toasts';
import { DEEP_LINK_PREFIX } from '@/constants';

const APP_INSTRUCTION = '/share/app-instruction';
const LAUNCH_MS = 500;

const openInstruction = () => window.location.assign(APP_INSTRUCTION);

/** WeChat tells why its tag couldn't open the app. */
function onLaunchError(event: CustomEvent<{ errMsg: string }>): void {
  if (event.detail.errMsg === 'launch:fail') openInstruction();
  else showErrorMessage('无法跳转App，请联系佐维安客服');
}

function openApp(event: Event, appLink: string): void {
  event.preventDefault();
  event.stopPropagation();
  window.location.assign(`${DEEP_LINK_PREFIX}${appLink}`);
  setTimeout(() => {
    if (!document.hidden) openInstruction();
  }, LAUNCH_MS);
}

/** The markup from which WeChat draws the button. */
function drawButton(text: string, style: Record<string, string>): string {
  const button = document.createElement('button');
  button.textContent = text;
  Object.assign(button.style, style);
  return button.outerHTML;
}

/** Opens a page in the installed app. In WeChat's browser only WeChat's own tag may do that, which draws its button itself. */
export default defineComponent({
  name: 'WxOpenTag',
  props: {
    openTagAppId: { type: String, required: true },
    buttonText: { type: String, default: '打开App' },
    buttonStyle: { type: Object as PropType<Record<string, string>>, default: () => ({}) },
    positionStyle: { type: Object as PropType<Record<string, string>>, default: () => ({}) },
    buttonClass: { type: [String, Array] as PropType<string | string[]>, default: '' },
    appLink: { type: String, required: true },
    inWxBrowser: Boolean,
    wxReady: Boolean,
  },
  setup: (props) => () => {
    const { buttonText, buttonStyle, positionStyle, appLink } = props;
    if (props.inWxBrowser && props.wxReady) {
      return h(
        'wx-open-launch-app',
        {
          appid: props.openTagAppId,
          extinfo: `url=${appLink}`,
          style: { background: 'transparent', ...positionStyle },
          onError: onLaunchError,
        },
        h('script', { type: 'text/wxtag-template', innerHTML: drawButton(buttonText, buttonStyle) }),
      );
    }
    return h(
      'button',
      {
        type: 'button',
        class: props.buttonClass,
        style: [buttonStyle, positionStyle],
        onClick: (event: Event) => openApp(event, appLink),
      },
      buttonText,
    );
  },
});
