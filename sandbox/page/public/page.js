/**
 * Draws the tester's page and keeps it current. The journals are loaded whole into one map of
 * lists by kind, then a live stream appends single records to them; tabs and records are redrawn
 * from that map and from the one open journal. Switch forms are built from the descriptions that
 * the server sends, and their answers appear beside them as text. Players and world state are not
 * streamed but fetched again on a timer and after a switch is turned.
 */
const journals = [
  { kind: 'sms', title: 'SMS', draw: drawText },
  { kind: 'mail', title: 'Mail', draw: drawMail },
  { kind: 'push', title: 'Push', draw: drawFields('title') },
  { kind: 'support', title: 'Support', draw: drawSupport },
  { kind: 'events', title: 'Events', draw: drawFields('name') },
  { kind: 'counters', title: 'Counters', draw: drawFields('feature') },
  { kind: 'crashes', title: 'Crashes', draw: drawFields('message') },
  { kind: 'logs', title: 'Log', draw: drawLog },
  { kind: 'requests', title: 'Requests', draw: drawRequest },
];
/**
 * Limits the rows drawn, not the records kept: the search still goes through the whole list.
 */
const shownAtMost = 300;

const place = (id) => document.getElementById(id);
/**
 * Starts with an empty list for each kind, so that counting and appending work before anything has
 * loaded.
 */
const records = new Map(journals.map(({ kind }) => [kind, []]));
/**
 * The journal whose tab is chosen. The tabs, the record list and the drawing of a single record
 * all read it.
 */
let open = journals[0];

/**
 * Sets DOM properties, not attributes, hence className rather than class. Children given as
 * strings are appended as text nodes, so markup inside them stays plain text.
 */
function element(tag, properties = {}, ...children) {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children);
  return made;
}

async function read(path) {
  const reply = await fetch(path);
  return reply.json();
}

/**
 * A text message with a code gets a button in front that copies it and looks copied for 900 ms;
 * one without shows only receiver and text.
 */
function drawText({ to, text, code }) {
  if (!code) return [element('strong', {}, to), element('span', {}, text)];
  const copy = element('button', { className: 'code', title: 'Copy the code' }, code);
  copy.onclick = async () => {
    await navigator.clipboard.writeText(code);
    copy.classList.add('copied');
    setTimeout(() => copy.classList.remove('copied'), 900);
  };
  return [copy, element('strong', {}, to), element('span', {}, text)];
}

/**
 * Makes a drawing function that shows the field named by heading in bold and the rest as JSON.
 * With "name", a record { id: 1, at: 5, name: "login", step: 2 } shows "login" and {"step":2}.
 * Taking out kind matters because streamed records carry it and loaded ones do not.
 */
function drawFields(heading) {
  return ({ id, at, kind, [heading]: title, ...fields }) => [
    element('strong', {}, String(title ?? '')),
    element('code', {}, JSON.stringify(fields)),
  ];
}

function drawMail({ to, subject, text, link }) {
  return [
    element('strong', {}, `${subject} (${to})`),
    element('span', {}, text),
    element('a', { href: link, target: '_blank' }, link),
  ];
}

/** Names and texts come from anybody: they are shown as texts, never as markup. */
function drawSupport({ files = [], ...record }) {
  // Images show as a small preview and other files by name; both link to the whole file.
  const links = files.map(({ id, name, type }) => {
    const href = `attachments/${id}`;
    const picture = element('img', { src: href, alt: name, height: 64 });
    return element('a', { href, target: '_blank' }, type.startsWith('image/') ? picture : name);
  });
  return [...drawFields('what')(record), ...links];
}

function drawLog({ line }) {
  if (typeof line === 'string') return [element('span', {}, line)];
  // A structured line shows its log text if it has one, otherwise its remaining fields as JSON.
  const { type, log, ...fields } = line ?? {};
  return [element('strong', {}, String(type)), element('span', {}, log ?? JSON.stringify(fields))];
}

function drawRequest({ host, method, path, status, ms }) {
  // A redirect such as 302 counts as good and 404 as bad. A missing status is bad too, since
  // undefined < 400 is false.
  const mark = element('b', { className: status < 400 ? 'good' : 'bad' }, String(status));
  return [mark, element('strong', {}, `${method} ${path}`), element('i', {}, `${host}, ${ms} ms`)];
}

/**
 * Draws with the open journal's function, so the record must come from that journal's list.
 */
function drawRecord(record) {
  const time = element('time', {}, new Date(record.at).toLocaleTimeString('en-GB'));
  return element('li', {}, time, element('div', {}, ...open.draw(record)));
}

function drawRecords() {
  const wanted = place('search').value.toLowerCase();
  // The lists run from oldest to newest, because new records are pushed at the end. Of 1000
  // matches, the slice keeps numbers 701 to 1000, and the reversal puts number 1000 on top.
  const fitting = records
    .get(open.kind)
    .filter((record) => !wanted || JSON.stringify(record).toLowerCase().includes(wanted))
    .slice(-shownAtMost)
    .reverse();
  const nothing = element('li', { className: 'nothing' }, 'Nothing has arrived yet.');
  place('records').replaceChildren(...(fitting.length ? fitting.map(drawRecord) : [nothing]));
}

function drawTabs() {
  place('tabs').replaceChildren(
    ...journals.map((journal) => {
      const count = element('small', {}, String(records.get(journal.kind).length));
      const tab = element('button', { role: 'tab' }, journal.title, count);
      tab.title = `/${journal.kind}`;
      tab.ariaSelected = String(journal === open);
      tab.onclick = () => {
        // Must be set before the two redraws, as both read it.
        open = journal;
        drawTabs();
        drawRecords();
      };
      return tab;
    }),
  );
}

async function loadJournals() {
  await Promise.all(
    journals.map(async ({ kind }) => {
      // Replaces the list instead of adding to it, so loading again after a reconnect does not
      // double the records.
      records.set(kind, await read(kind));
    }),
  );
  drawTabs();
  drawRecords();
}

/**
 * True while a redraw waits for the next frame. It lets a burst of 50 records cause one redraw
 * instead of 50.
 */
let isDrawingDue = false;

function addRecord(record) {
  // A record of a kind that has no tab is dropped.
  records.get(record.kind)?.push(record);
  if (isDrawingDue) return;
  isDrawingDue = true;
  requestAnimationFrame(() => {
    isDrawingDue = false;
    drawTabs();
    // While the mouse is pressed on something in the list, the list stays as it is: replacing a
    // button between press and release would lose the click. The record is already stored and
    // appears with the next redraw.
    if (!place('records').matches(':hover:has(:active)')) drawRecords();
  });
}

/**
 * Groups digits the Indian way: 100000 becomes 1,00,000.
 */
const money = new Intl.NumberFormat('en-IN');

async function drawPlayers() {
  const players = await read('players');
  // The rupee amount is deposits plus winnings, so 100 and 50 show as ₹150; the bonus is not part
  // of it.
  const rows = players.map(({ displayName, mobile, purses }) =>
    element(
      'li',
      {},
      element('strong', {}, displayName),
      element('span', { className: 'mobile' }, mobile),
      element('span', {}, `₹${money.format(purses.deposits + purses.winnings)}`),
      element('span', {}, `${money.format(purses.chips)} chips`),
      element(
        'a',
        { className: 'button', href: `sign-in?mobile=${mobile}`, target: '_blank' },
        `Play as ${displayName}`,
      ),
    ),
  );
  const nobody = element('li', { className: 'nothing' }, 'Nobody yet: sign up in the app.');
  place('players').replaceChildren(...(rows.length ? rows : [nobody]));
}

async function drawState() {
  const { now, app, online } = await read('world');
  const time = new Date(now).toLocaleString('en-GB', { dateStyle: 'medium', timeStyle: 'short' });
  place('state').textContent = `${time} · ${online} online`;
  place('app').href = app;
}

async function drawSwitches() {
  const groups = Object.entries(await read('switches'));
  place('switches').replaceChildren(
    ...groups.flatMap(([title, group]) => [
      element('h3', {}, title),
      ...Object.entries(group).map(drawSwitch),
    ]),
  );
}

/**
 * The example values decide the form: an object becomes a textarea filled with its JSON, anything
 * else a one-line input. So times: 1 starts as "1", and { userType: 20 } as {"userType":20}.
 */
function drawSwitch([name, { title, what, fields }]) {
  const inputs = Object.entries(fields).map(([field, example]) => {
    const isRecord = typeof example === 'object';
    const input = element(isRecord ? 'textarea' : 'input', { name: field });
    input.value = isRecord ? JSON.stringify(example) : String(example);
    return element('label', {}, field, input);
  });
  const answer = element('output');
  const form = element('form', {}, ...inputs, element('button', {}, 'Turn'), answer);
  form.onsubmit = async (event) => {
    // Without this the browser would submit the form itself and leave the page.
    event.preventDefault();
    answer.textContent = await turn(name, fields, new FormData(form));
    drawPlayers();
    drawState();
  };
  // Details elements that share a name close one another, so one switch is open at a time in
  // browsers that support this.
  return element(
    'details',
    { name: 'switch' },
    element('summary', {}, title),
    element('p', {}, what),
    element('p', { className: 'hint' }, element('code', {}, `POST /switches/${name}`)),
    form,
  );
}

async function drawSpecimens() {
  const { cards, accounts, banks } = await read('specimens');
  // Cards and numbers are both brought to pairs of a name element and a description, so that one
  // loop below can draw them.
  const links = cards.map(({ file, what }) => [
    element('a', { href: `specimens/${file}`, download: file }, file),
    what,
  ]);
  const numbers = [...accounts, ...banks].map(({ name, what }) => [
    element('code', {}, name),
    what,
  ]);
  place('specimens').replaceChildren(
    ...[...links, ...numbers].flatMap(([name, what]) => [
      element('dt', {}, name),
      element('dd', {}, what),
    ]),
  );
}

/**
 * Resolves to a text in success and failure alike, so the form can show the result directly.
 * Broken JSON in a textarea ends in the catch and shows as the parser's message, before anything
 * is sent.
 */
async function turn(name, fields, form) {
  try {
    const values = Object.entries(fields).map(([field, example]) => {
      const text = form.get(field);
      // Only fields whose example is an object are parsed. The others go as text, even numbers,
      // and the server converts them.
      return [field, typeof example === 'object' ? JSON.parse(text) : text];
    });
    const reply = await fetch(`switches/${name}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(Object.fromEntries(values)),
    });
    const body = await reply.json();
    return reply.ok ? `Done. ${JSON.stringify(body, null, 1)}` : body.status.errors[0].message;
  } catch (error) {
    return String(error.message);
  }
}

place('search').oninput = drawRecords;
// Runs before the stream opens, so the first records find their lists and tabs in place.
await Promise.all([loadJournals(), drawPlayers(), drawState(), drawSwitches(), drawSpecimens()]);

/**
 * The browser reconnects an EventSource by itself after a break, and each connection fires open
 * again. The reload there also picks up records that came between the first load and the opening.
 */
const live = new EventSource('live');
live.onmessage = ({ data }) => addRecord(JSON.parse(data));
// The sandbox was started again: its records began anew.
live.onopen = loadJournals;
// Fetched every five seconds, because the stream brings journal records but neither balances nor
// the world's time.
setInterval(() => {
  drawPlayers();
  drawState();
}, 5000);
