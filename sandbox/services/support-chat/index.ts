import type { CreateService } from '../../core/service';

/**
 * The chat's widget: it greets, says who it takes the guest for, offers a sign-in, and answers what
 * the guest writes. The vendor's own page would ask for the sign-in from its frame; here the widget
 * hands the wish on in its name.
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
  function converse(place, config) {
    var isFrench = config.language === 'fr';
    var order = JSON.parse(config.passthrough).find(function (fact) { return fact.label === 'orderId'; }).value;
    var answers = isFrench
      ? [order ? 'Je vois votre commande ' + order + '. Que s’est-il passé?' : 'Pouvez-vous nous en dire plus?', 'Merci! Nous vous répondrons par courriel.']
      : [order ? 'I can see your order ' + order + '. What went wrong?' : 'Can you tell us more?', 'Thank you! We will answer by email.'];
    var lines = document.createElement('div');
    lines.setAttribute('role', 'log');
    place.append(lines);
    write(lines, 'p', isFrench ? 'Comment pouvons-nous aider?' : 'How can we help?');
    var field = write(place, 'input', '');
    field.setAttribute('aria-label', 'Message');
    field.placeholder = 'Message';
    field.style.cssText += '; box-sizing: border-box; width: calc(100% - 32px); border: 1px solid #502314; background: white';
    function send() {
      var text = field.value.trim();
      if (!text) return;
      field.value = '';
      write(lines, 'p', text).style.cssText += '; margin-left: 64px; background: #502314; color: white';
      field.scrollIntoView();
      setTimeout(function () {
        write(lines, 'p', answers.length > 1 ? answers.shift() : answers[0]);
        field.scrollIntoView();
      }, 500);
    }
    field.onkeydown = function (event) { if (event.key === 'Enter') send(); };
    write(place, 'button', isFrench ? 'Envoyer' : 'Send').onclick = send;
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
    converse(place, config);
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
