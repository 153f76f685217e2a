/** What the page can ask of the app: a button's words, and its message. */
const createRequests = (files: string): Record<string, string> => ({
  'Sign in': 'INITIATE_LOGIN',
  'Sign-in done': 'LOGIN_COMPLETE',
  'Who am I': 'REQUEST_USER',
  'Which app': 'REQUEST_PLATFORM',
  'Which phone': 'REQUEST_DEVICE',
  'Cookie choices': 'SHOW_ONE_TRUST_DIALOG',
  'Share a ticket': `SHARE::${TICKET}::MESSAGE::`,
  'Download the flyer': `DOWNLOAD::${files}/flyer.png?next=/a::MESSAGE::Hang it up`,
  'Download a ticket': `DOWNLOAD::${TICKET}::MESSAGE::`,
  'Download what is gone': `DOWNLOAD::${files}/gone.pdf::MESSAGE::`,
  'Are there sensors': 'CHECK_SENSORS_AVAILABILITY',
  'Feel movement': 'SENSORS::{"accelerometer":true,"gyroscope":true}',
  'Feel nothing': 'SENSORS::{"accelerometer":false,"gyroscope":false}',
  'Which way up': 'REQUEST_ORIENTATION',
  'Turn sideways': 'SET_ORIENTATION::LANDSCAPE',
  'Turn upright': 'SET_ORIENTATION::PORTRAIT',
  'Turn freely': 'SET_ORIENTATION_UNLOCKED',
  'Count a goal': 'CUSTOM_EVENT::Match Day Goal::PAYLOAD::{"minute":90}',
  'Remember the score': 'SET_LOCAL_STORAGE::{"score":"2:1"}',
  'What was the score': 'GET_LOCAL_STORAGE',
  'Take a photo': 'REQUEST_CAMERA_ACCESS::BACK',
  'Take a selfie':
    'REQUEST_CAMERA_ACCESS::BOTH::FRONT::OPTIONS::{"enablePreview":true,"flippable":true,"format":"jpeg","maxWidth":300,"promptText":"Show your colours","textInstructions":"Put your face in the middle"}',
  'To the offers': 'NAVIGATE::/offers',
  'To the club': 'NAVIGATE::https://velkaro.example/club',
  'Run a script': 'NAVIGATE::javascript:alert(1)',
  'Close to the menu': 'ON_DISMISS::/menu',
});

/**
 * The ticket's whole content travels in the message itself, so sharing or downloading it needs no
 * file on the server. Base64 has no colon in it, which keeps the text clear of the `::` that parts
 * a message's fields. The constant stands below `createRequests`, which reads it only when
 * `createPage` calls it, after the module has loaded; calling `createRequests` while the module
 * loads, above this line, would throw.
 */
const TICKET = `data:text/plain;base64,${Buffer.from('Seat 12, row 3').toString('base64')}`;

/** A frame from somewhere else, as an advertisement would be. The app must not do what it asks. */
const FOREIGN = `<script>parent.parent.postMessage('CAMPAIGN::NAVIGATE::/menu', '*')</script>`;

/**
 * Makes text fit for an attribute in double quotes: a button's `value` and the frame's `srcdoc`.
 * The ampersand has to go first, or the `&` of a fresh `&quot;` would itself turn into
 * `&amp;quot;`. So `{"minute":90}` is written as `{&quot;minute&quot;:90}`, and the browser turns
 * it back when it reads the attribute, so the click handler posts the message as it stands in the
 * table. In the same way the frame gets its `<script>` back whole, without the page running it as
 * its own. Single quotes stay as they are, so an attribute in single quotes must not use this.
 */
const escape = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;');

/** A campaign's page: it sends every message that there is, and shows what the app says. */
export const createPage = (files: string): string => `<!doctype html><html lang="en"><head>
<meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Match day</title>
<style>
  body { margin: 0; padding: 64px 16px 16px; font: 16px sans-serif; color: #502314; background: #f8f1e7; }
  button { margin: 0 8px 8px 0; padding: 12px; border: 0; border-radius: 12px; font: inherit; color: #fff; background: #d62300; }
  li { margin-top: 8px; overflow-wrap: anywhere; } img { max-width: 100%; } iframe { display: none; }
</style></head><body>
<h1>Match day</h1>
<nav>${Object.entries(createRequests(files))
  .map(([label, message]) => `<button value="${escape(message)}">${label}</button>`)
  .join('\n')}</nav>
<img id="photo" alt="" hidden>
<ol id="heard" reversed></ol>
<iframe title="Advertisement" sandbox="allow-scripts" srcdoc="${escape(FOREIGN)}"></iframe>
<script>
  var heard = document.getElementById('heard');
  addEventListener('message', function (event) {
    var text = String(event.data);
    var line = document.createElement('li');
    line.textContent = text.slice(0, 300);
    heard.prepend(line);
    if (heard.childElementCount > 20) heard.lastChild.remove();
    var photo = /^APP::CAMERA_IMAGE::(.{30,})/.exec(text);
    if (!photo) return;
    document.getElementById('photo').hidden = false;
    document.getElementById('photo').src = 'data:image/jpeg;base64,' + photo[1];
  });
  document.querySelector('nav').addEventListener('click', function (event) {
    if (event.target.value) parent.postMessage('CAMPAIGN::' + event.target.value, '*');
  });
</script></body></html>`;
