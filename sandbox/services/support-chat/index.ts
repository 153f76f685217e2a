import type { CreateService } from '../../core/service';

/**
 * The chat's widget: it greets, says who it takes the guest for, and offers a sign-in. The vendor's
 * own page would ask for that from its frame; here the widget hands the wish on in its name.
 */
const createWidget = (address: string) => `(function () {
  var mounted = [];
  function write(place, tag, text) {
    var line = document.createElement(tag);
    line.textContent = text;
    line.style.cssText = 'font: 16px sans-serif; margin: 16px; display: block; padding: 12px; border-radius: 12px; border: 0; background: #f5ebdc';
    place.append(line);
    return line;
  }
  window.Pypestream = function (event, callback) {
    if (event === 'onMount') mounted.push(callback);
  };
  window.Pypestream.boot = function (config, place) {
    place.replaceChildren();
    write(place, 'p', config.initialMessages.welcomeMessage);
    write(place, 'p', config.token ? 'Member ' + config.token : 'Guest').id = 'who';
    if (!config.token) write(place, 'button', 'Sign in').onclick = function () {
      dispatchEvent(new MessageEvent('message', { data: 'REDIRECT_TO_LOGIN', origin: ${JSON.stringify(address)} }));
    };
    write(place, 'p', config.language === 'fr' ? 'Comment pouvons-nous aider?' : 'How can we help?');
    setTimeout(function () { mounted.forEach(function (tell) { tell(); }); }, 300);
  };
  window.Pypestream.shutdown = function () {
    document.getElementById('pypestream-interface').replaceChildren();
  };
})();`;

/** The support chat: `launcher.js` is what a page loads. */
export const createSupportChatService: CreateService = () => ({
  handle({ method, path, baseUrl }) {
    if (method !== 'GET' || path !== '/launcher.js') return { status: 404 };
    return {
      headers: { 'content-type': 'text/javascript' },
      body: createWidget(new URL(baseUrl).origin),
    };
  },
  reset() {},
});
