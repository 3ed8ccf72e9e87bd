/*
 * Fills in, sends and looks back at custom forms as a user of the app would, and checks what
 * reaches the client. A test either opens the demo's form or builds its own from a list of field
 * definitions, which travel as a JSON string in the meta of a post. The locators find a field by
 * its label, and the answers are read from the recorded post_contact requests, where meta is again
 * a JSON string. Plugin answers for camera, scanner and position are set before the step that
 * calls them. Later tests cover lost networks, malformed fields, other calendars and small
 * screens.
 */
import type { Page } from '@playwright/test';
import type { ClientChanges } from '../backend/http/test-clients';
import type { CustomFormField } from '../src/app/core/forms/field';
import { alert } from './fixtures/alerts';
import { expect, PluginError, test } from './fixtures/phone';

/** The client app begins with the demo's form, which has a field of each type. */
const harvest: ClientChanges = { app: { home_id: 2600, home_template: 'form-1' } };

/** The client app begins with a form of these fields. */
const formOf = (fields: Partial<CustomFormField>[], more: ClientChanges = {}): ClientChanges => ({
  app: { home_id: 900, home_template: 'form-1' },
  posts: {
    900: {
      title: 'Ask us',
      feature_type: 'form-1',
      meta: { custom_form_fields: JSON.stringify(fields), reply_to_enabled: true },
    },
  },
  ...more,
});
/**
 * The key is the name in lower case, so 'Place' is sent as place. Other kinds of field spread this
 * object and put their type after it, since the later property wins.
 */
const text = (field_name: string, required = 'no'): Partial<CustomFormField> => ({
  field_key: field_name.toLowerCase(),
  field_name,
  type: 'text',
  required,
});

/**
 * hasText matches part of the text in any case, so a name must occur in one field alone, or
 * actions on the locator fail for having several matches.
 */
const field = (page: Page, name: string) => page.locator('app-form-field').filter({ hasText: name });
const submit = (page: Page) => page.getByRole('button', { name: 'Submit Form' });
const segment = (page: Page, name: string) => page.locator('ion-segment-button', { hasText: name });

/**
 * Waits until the alert has left the page. Otherwise the next look at alert(page) could still find
 * the old one while it closes.
 */
async function confirm(page: Page): Promise<void> {
  await alert(page).getByRole('button', { name: 'OK', exact: false }).click();
  await alert(page).waitFor({ state: 'detached' });
}

test('a form reaches the client as it was filled in', async ({ client, page, phone }) => {
  // Signing in comes before opening the app, and the request below then carries user_id 501. A
  // form sent without signing in has an empty user_id.
  await phone.signIn(client);
  await client.open(page, harvest);
  await page.getByLabel('Your name').fill('Sanna Ekberg');
  await page.getByLabel('E-mail').fill('sanna@kelombari.example');
  await page.getByLabel('How many of you').fill('2');

  await field(page, 'Phone number').getByRole('button').click();
  await page.getByRole('searchbox').fill('indo');
  await page.getByText('Indonesia(+62)').click();
  // The number is typed with spaces and a leading zero. It is sent as '81200004410', with the
  // country code 62 kept apart from it.
  await page.getByRole('textbox', { name: 'Phone number' }).fill('0812 0000 4410');

  await field(page, 'Day of arrival').getByRole('button').click();
  // The value is set on the element itself instead of turning the wheels. The field takes it over
  // with the OK button, and shows 2027-07-05 as 'Jul 05, 2027'.
  await page
    .locator('ion-datetime')
    .evaluate((wheels: HTMLIonDatetimeElement) => (wheels.value = '2027-07-05'));
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(field(page, 'Day of arrival')).toContainText('Jul 05, 2027');
  await field(page, 'Breakfast at').getByRole('button').click();
  await page.locator('ion-datetime').evaluate((wheels: HTMLIonDatetimeElement) => (wheels.value = '05:30'));
  await page.getByRole('button', { name: 'OK' }).click();

  await field(page, 'Which boat').locator('ion-select').click();
  await alert(page).getByRole('radio', { name: 'My own' }).click();
  await confirm(page);
  await field(page, 'Size of your hat').locator('ion-select').click();
  await page.locator('ion-popover').getByText('Medium').click();
  // Two of these are ticked from the start.
  await field(page, 'What would you like to do').locator('ion-select').click();
  // Nothing is changed in this alert, so confirming it must keep the preset choices, which arrive
  // below as 'Pick,Taste'.
  await confirm(page);
  await field(page, 'Your home island').getByRole('button').click();
  await page.getByText('Flores').last().click();

  await page.getByLabel('4 of 5').check();
  await page.getByLabel('A secret word').fill('heron');

  await submit(page).click();
  await expect(alert(page)).toContainText('Submit Form Success');
  const [sent] = await client.requests('post_contact');
  // toEqual compares the whole body, so an additional property would fail the test as well.
  expect(sent.body).toEqual({
    post_id: 2600,
    user_id: 501,
    company_id: expect.any(String),
    meta: expect.any(String),
    content: '',
  });
  // Answers keep their kinds: 2 and 4 are numbers, the ticked choices are one string joined by
  // commas, and fields left alone are empty strings. The dialling code appears twice, inside phone
  // and once more at the top level.
  expect(JSON.parse((sent.body as { meta: string }).meta)).toEqual({
    full_name: 'Sanna Ekberg',
    email: 'sanna@kelombari.example',
    phone: { phone_number: '81200004410', phone_code: '62' },
    pickers: 2,
    arrival: '2027-07-05T00:00:00.000Z',
    breakfast: '05:30',
    boat: 'My own',
    hat: 'Medium',
    work: 'Pick,Taste',
    home: 'Flores',
    pick_up: '',
    portrait: '',
    bag: '',
    mornings: 4,
    locker: 'heron',
    notes: '',
    phone_code: '62',
  });

  await confirm(page);
  // A sent form comes back blank and can't be sent again as it stands.
  await expect(page.getByLabel('Your name')).toHaveValue('');
  await expect(submit(page)).toBeDisabled();
  await segment(page, 'History').click();
  // One entry was there before, as the History test further down relies on, and the form just sent
  // makes two.
  await expect(page.locator('app-form-history ion-item')).toHaveCount(2);
});

test('phones that mix no colours show the edges of the fields, and what can be chosen', async ({
  client,
  page,
  phone: _phone,
}) => {
  await client.open(page, { ...harvest, theme: { alert_background: '#101418', alert_body: '#ffffff' } });
  // The form has to be on the page before its styles are rewritten, because sheets added later
  // would keep their color-mix().
  const box = field(page, 'Your home island').locator('.box');
  await box.waitFor();
  // Imitates a browser without color-mix() by renaming the function in every rule. Declarations
  // that use the unknown name are invalid and get dropped, so what remains is the fallback that
  // such a phone would see.
  await page.evaluate(() => {
    // document.styleSheets is a live list that changes as its owners are replaced, so the loop
    // runs over a copy.
    for (const { cssRules, ownerNode } of [...document.styleSheets]) {
      const style = document.createElement('style');
      const rules = [...cssRules].map(({ cssText }) => cssText.replaceAll('color-mix(', 'unknown('));
      style.textContent = rules.join('\n');
      (ownerNode as Element).replaceWith(style);
    }
  });
  // A border shorthand with an invalid colour is dropped as a whole, which would leave the style
  // at none. Seeing solid means that a border without color-mix() is in place.
  await expect(box).toHaveCSS('border-style', 'solid');
  await field(page, 'Which boat').locator('ion-select').click();
  await expect(alert(page).getByText('My own')).toHaveCSS('color', 'rgb(255, 255, 255)');
});

test('what stands in white fields can be read beside a dark page and dark cards', async ({
  client,
  page,
}) => {
  // The expected colours below are these values in decimal: #66716E is 102, 113, 110 and #0F5C57
  // is 15, 92, 87. The page and the cards share one dark colour, against which the text in the
  // white fields must not be chosen.
  const theme = { page: '#101418', card_background: '#101418', primary: '#0F5C57', subtitle: '#66716E' };
  await client.open(page, { theme }, '/input-pet');
  await expect(page.getByText('Select Species')).toHaveCSS('color', 'rgb(102, 113, 110)');
  await client.open(page, {}, '/login-1');
  await expect(page.getByRole('button', { name: 'Show password' })).toHaveCSS('color', 'rgb(15, 92, 87)');
});

test('a place, a picture and a scanned product go along, and leave the form with it', async ({
  client,
  page,
  phone: _,
}) => {
  // All three are required and none can be filled by typing, so the form goes out on what the map,
  // the camera and the scanner deliver.
  const fields = [
    { ...text('Place', 'yes'), type: 'location' },
    { ...text('Portrait', 'yes'), type: 'image' },
    { ...text('Bag', 'yes'), type: 'scan_barcode' },
  ];
  await client.open(page, {
    ...harvest,
    posts: { 2600: { meta: { custom_form_fields: JSON.stringify(fields) } } },
  });
  await page.getByRole('button', { name: 'Get Location' }).click();
  await page.getByRole('searchbox').fill('light');
  await page.getByText('Lighthouse, Kelombari').click();
  await page.getByRole('button', { name: 'Confirm Location' }).click();
  // The double tap must open one action sheet. With two of them, the next locator would match two
  // buttons and fail.
  await field(page, 'Portrait').getByRole('button', { name: 'Take Photo' }).dblclick();
  await page.locator('ion-action-sheet').getByRole('button', { name: 'Take Photo' }).click();
  // A locator is looked up anew at each use, so the same one serves for the photo here and for the
  // placeholder after sending.
  const portrait = field(page, 'Portrait').locator('img');
  await expect(portrait).toHaveAttribute('src', /^data:image\/jpeg;base64,/);
  await field(page, 'Bag').getByRole('button').click();
  await page.getByRole('button', { name: 'Scan Barcode' }).click();
  await expect(field(page, 'Bag')).toContainText('Harbour Blend');

  await submit(page).click();
  await expect(alert(page)).toContainText('Submit Form Success');
  const [sent] = await client.requests('post_contact');
  // The place is JSON within JSON: an object turned into a string, inside meta, which is a string
  // itself. It is compared as text, so the order name, lat, lng counts. The bag is sent with its
  // weight, although the field was only checked for 'Harbour Blend'.
  expect(JSON.parse((sent.body as { meta: string }).meta)).toEqual({
    place: JSON.stringify({ name: 'Lighthouse, Kelombari', lat: -8.4602, lng: 119.8955 }),
    portrait: expect.stringMatching(/^data:image\/jpeg;base64,/),
    bag: 'Harbour Blend, 250 g',
  });
  await confirm(page);
  // After sending, the picture falls back to the placeholder and the place disappears, so nothing
  // is carried over into the next form.
  await expect(portrait).toHaveAttribute('src', /no-image/);
  await expect(page.getByText('Lighthouse, Kelombari')).toHaveCount(0);
});

test('a form that was sent before is found in History, with what the client has replied', async ({
  client,
  page,
  phone,
}) => {
  await phone.signIn(client);
  await client.open(page, harvest);
  await segment(page, 'History').click();
  const row = page.locator('app-form-history ion-item');
  // History shows the phone number as one run of digits, the code 62 followed by 81200004410.
  await expect(row).toContainText('Phone number : 6281200004410');
  await row.click();
  const detail = page.locator('app-history-detail');
  await expect(detail).toContainText('Where do we meet you? : Harbour, Kelombari');
  await expect(detail).toContainText('The geckos have been told');
  await expect(detail.getByLabel('4 of 5')).toBeVisible();
  // The secret word must not be readable in the detail, though other answers are.
  await expect(detail).not.toContainText('heron');
  await detail.locator('ion-back-button').click();
  await expect(row).toBeVisible();
});

test('what has been typed outlives a lost network, and goes out once', async ({ client, page, phone }) => {
  // Sixty questions make a long form in which the last one alone is required, so Submit stays
  // disabled until 'Question 60' is filled. 'Question 1' needs an exact match, as it is also the
  // beginning of 'Question 10' to 'Question 19'.
  const names = Array.from({ length: 60 }, (_, index) => `Question ${index + 1}`);
  await client.open(page, formOf(names.map((name) => text(name, name === 'Question 60' ? 'yes' : 'no'))));
  await page.getByLabel('Question 1', { exact: true }).fill('Geckos?');
  await expect(submit(page)).toBeDisabled();
  await page.getByLabel('Question 60').fill('And herons?');

  await phone.offline();
  await submit(page).click();
  await expect(alert(page)).toContainText('check your internet connection');
  await confirm(page);
  // The wait is set up before the network returns. Started afterwards, it could miss a quick
  // response and run into its timeout.
  const loaded = page.waitForResponse(/\/v1\/posts\//);
  await phone.online();
  await loaded;
  await segment(page, 'History').click();
  await expect(page.getByText('Nothing here yet')).toBeVisible();
  // Nobody has signed in here, so History shows its empty state without asking the client for
  // entries.
  expect(await client.requests('get_user_posts')).toEqual([]);
  await segment(page, 'Form').click();
  // The text has by now survived a failed sending, a reload of the post and a change of segment.
  await expect(page.getByLabel('Question 1', { exact: true })).toHaveValue('Geckos?');

  // Holding the answer keeps the form in the middle of sending, so that the return key can be
  // tried during that time.
  await client.change({ answers: { post_contact: { hold: true } } });
  await submit(page).click();
  // Going on before the first request has arrived would leave it open whether the return key met a
  // form that was already being sent.
  await expect.poll(async () => (await client.requests('post_contact')).length).toBe(1);
  await page.getByLabel('Question 60').press('Enter');
  await expect(page.locator('app-form').getByLabel('Loading')).toBeVisible();
  // Setting the answer to null ends the hold, and the waiting request can succeed.
  await client.change({ answers: { post_contact: null } });
  await expect(alert(page)).toContainText('Submit Form Success');
  const sent = await client.requests('post_contact');
  // A second sending by the return key would show up here as another request.
  expect(sent).toHaveLength(1);
  expect(sent[0].body).toMatchObject({ user_id: '', meta: expect.stringContaining('Geckos?') });
});

test('a field is told to be empty or wrong once the user has been there', async ({ client, page }) => {
  const guests = page.getByLabel('Guests');
  const help = { ...text('Help', 'yes'), type: 'checkbox', additional_option: [{ name: 'Pick' }] } as const;
  await client.open(
    page,
    formOf([
      text('Name', 'yes'),
      { ...text('Mail', 'yes'), type: 'email' },
      { ...text('Guests'), type: 'number' },
      help,
    ]),
  );
  await expect(page.getByLabel('Name')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
  // Filling and clearing counts as having been there, while merely opening the form does not. The
  // messages then come in the order of the fields, and Guests and Help, not yet visited, add none.
  await page.getByLabel('Name').fill('S');
  await page.getByLabel('Name').fill('');
  await page.getByLabel('Mail').fill('sanna');
  await expect(page.getByRole('alert')).toHaveText(['This field is required', 'Wrong Format']);
  await expect(submit(page)).toBeDisabled();

  // Whoever comes back to a field hears it there, also where the kit hides the control.
  const tickHelp = async () => {
    await field(page, 'Help').locator('ion-select').click();
    // The click toggles the box, so each further call of tickHelp undoes the one before.
    await alert(page).getByRole('checkbox', { name: 'Pick' }).click();
    await confirm(page);
  };
  // The first call ticks the choice and the second takes it away again. Help is then visited but
  // empty, which for a required field is an error.
  await tickHelp();
  await tickHelp();
  for (const [control, words] of [
    [page.getByRole('textbox', { name: 'Name' }), 'This field is required'],
    [page.getByRole('textbox', { name: 'Mail' }), 'Wrong Format'],
    [page.getByRole('combobox', { name: 'Help' }), 'This field is required'],
  ] as const) {
    // The message must belong to the control itself through its ARIA description, as a text that
    // merely stands nearby would not be read out with it.
    await expect(control).toHaveAccessibleDescription(words);
    await expect(control).toHaveAttribute('aria-invalid', 'true');
  }

  // This third call ticks the choice again, so Help is valid from here on.
  await tickHelp();
  await page.getByLabel('Name').fill('Sanna');
  await page.getByLabel('Mail').fill('sanna@kelombari.example');
  // '2-3' is typed key by key. Two backspaces later take away the 3 and the hyphen, and the 2 that
  // remains is a valid number. Guests is optional, so a wrong entry blocks the form even where an
  // empty one would not.
  await guests.pressSequentially('2-3');
  await expect(page.getByRole('alert')).toHaveText('Wrong Format');
  await expect(submit(page)).toBeDisabled();
  // What was typed is still there, to be mended.
  await guests.press('Backspace');
  await guests.press('Backspace');
  await expect(guests).toHaveValue('2');
  await expect(submit(page)).toBeEnabled();
});

test('what is no number goes with its field, and holds nothing back', async ({ client, page, phone }) => {
  // Neither field is required, so a disabled Submit can come from the wrong number alone.
  const fields = [{ ...text('Guests'), type: 'number' as const }, text('Name')];
  await client.open(page, formOf(fields));
  const guests = page.getByLabel('Guests');
  await guests.pressSequentially('2-3');
  await expect(submit(page)).toBeDisabled();
  await segment(page, 'History').click();
  // Changing to History takes the fields off the page. The rejected text goes with them, and its
  // error must not keep blocking the form on the way back.
  await expect(guests).toHaveCount(0);
  await segment(page, 'Form').click();
  await expect(submit(page)).toBeEnabled();
  await expect(page.getByRole('alert')).toHaveCount(0);

  // The client has changed the order of the fields.
  await guests.pressSequentially('2-3');
  await expect(submit(page)).toBeDisabled();
  await client.change(formOf([...fields].reverse()));
  // Losing and regaining the network makes the app load the form again, which brings in the new
  // order of the fields.
  await phone.offline();
  await phone.online();
  // Guests standing last shows that the new order has arrived, so the check of Submit applies to
  // the reloaded form.
  await expect(page.locator('app-form-field').last()).toContainText('Guests');
  await expect(submit(page)).toBeEnabled();
});

test('a form is sent by its button, and never half filled by the return key', async ({ client, page }) => {
  await client.open(page, formOf([text('Name'), text('Boat')]));
  await page.getByLabel('Name').fill('Sanna');
  // The return key is pressed while Boat is still empty. Had it sent the form, the list of
  // requests at the end would hold more than the one complete entry.
  await page.getByLabel('Name').press('Enter');
  await page.getByLabel('Boat').fill('Heron');
  await submit(page).click();
  await expect(alert(page)).toContainText('Submit Form Success');
  const sent = await client.requests('post_contact');
  expect(sent.map(({ body }) => (body as { meta: string }).meta)).toEqual([
    '{"name":"Sanna","boat":"Heron"}',
  ]);
});

test('a country keeps its name, whoever else can be dialled by its code', async ({ client, page }) => {
  // Both countries have the value '1', so the code alone can't tell which was chosen. The field
  // and the list must remember the name, while the request carries just the code.
  const phone_codes = [
    { value: '1', phone_code: 'Canada(+1)' },
    { value: '1', phone_code: 'United States(+1)' },
  ];
  await client.open(
    page,
    formOf([{ ...text('Home'), type: 'phone_number' }], {
      answers: { get_phone_code: { body: { success: true, phone_codes } } },
    }),
  );
  await page.getByRole('textbox', { name: 'Home' }).fill('555');
  await field(page, 'Home').getByRole('button').click();
  await page.getByText('United States(+1)').click();
  await expect(field(page, 'Home')).toContainText('United States(+1)');
  await field(page, 'Home').getByRole('button').click();
  // A single expected text fails when several elements match, so Canada must not be marked as
  // current too.
  await expect(page.locator('app-choice-list [aria-current=true]')).toHaveText('United States(+1)');
  await page.getByRole('button', { name: 'Close' }).click();
  await submit(page).click();
  await expect(alert(page)).toContainText('Submit Form Success');
  const [{ body }] = await client.requests('post_contact');
  expect(JSON.parse((body as { meta: string }).meta)).toMatchObject({
    home: { phone_number: '555', phone_code: '1' },
    phone_code: '1',
  });
});

test('a list of many entries opens over the page', async ({ client, page }) => {
  // The choices form one string parted by semicolons, from 'City 1' to 'City 51'. The last one is
  // picked because it has to be reachable in a long list, and no other entry contains its name.
  const additional_option = Array.from({ length: 51 }, (_, index) => `City ${index + 1}`).join(';');
  await client.open(page, formOf([{ ...text('Where', 'yes'), type: 'dropdown', additional_option }]));
  await page.locator('ion-select').click();
  await alert(page).getByText('City 51').click();
  await alert(page).getByRole('button', { name: 'OK' }).click();
  await expect(page.locator('ion-select')).toContainText('City 51');
});

test('fields that nobody can fill in stop no form', async ({ client, page }) => {
  // Two fields share the key name, and the others lack a key, have an unknown type or bring
  // choices in an unusual shape. All are required, yet after the name is filled nothing else may
  // hold the form back.
  await client.open(
    page,
    formOf([
      text('Name', 'yes'),
      text('Name', 'yes'),
      { field_name: 'Without a key', type: 'text', required: 'yes' },
      { ...text('Strange', 'yes'), type: 'hologram' as 'text' },
      { ...text('Work', 'yes'), type: 'checkbox', additional_option: '<img src=x onerror=alert(1)>' },
      { ...text('Size', 'yes'), type: 'dropdown', additional_option: { small: true } },
      { ...text('Rules', 'yes'), type: 'checkbox_rules', additional_option: 'Read them' },
    ]),
  );
  await page.getByLabel('Name').first().fill('Sanna');
  // Fields with the same key share one value, so filling the first fills the second.
  await expect(page.getByLabel('Name').last()).toHaveValue('Sanna');
  await submit(page).click();
  await expect(alert(page)).toContainText('Submit Form Success');
});

test('a place can be found without the phone knowing where it is', async ({ client, page, phone }) => {
  // The plugin is told to fail before the app opens, so the map finds no position when it first
  // asks.
  phone.answer('Geolocation', 'getCurrentPosition', new PluginError('Denied', 'OS-PLUG-GLOC-0003'));
  await client.open(page, formOf([{ ...text('Place', 'yes'), type: 'location' }]));
  await page.getByRole('button', { name: 'Get Location' }).click();
  await expect(page.getByText('Your position is unavailable')).toBeVisible();
  const done = page.getByRole('button', { name: 'Confirm Location' });
  // Without a position there is nothing to confirm until a place has been picked from the search.
  await expect(done).toBeDisabled();
  await page.getByRole('searchbox').fill('school');
  await page.getByText('School, Kelombari').click();
  await expect(page.getByRole('img', { name: 'Marker' })).toBeVisible();
  await done.click();

  // Closed without a choice, the map leaves the place as it was.
  await page.getByRole('button', { name: 'Get Location' }).click();
  await expect(page.getByRole('img', { name: 'Marker' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(field(page, 'Place')).toContainText('School, Kelombari');
  // A second look that moves nothing leaves it, too.
  await page.getByRole('button', { name: 'Get Location' }).click();
  await done.click();
  // Waiting for the map to be gone makes sure that the field is read after the choice was handed
  // back.
  await expect(done).toHaveCount(0);
  await expect(field(page, 'Place')).toContainText('School, Kelombari');

  // With the key set to null, the button brings an alert instead of the map.
  await client.open(page, { options: { key_google_maps: null } });
  await page.getByRole('button', { name: 'Get Location' }).click();
  await expect(alert(page)).toContainText('Maps API Key is needed to show map');
});

test('places are found for an older map key, too', async ({ client, page, phone: _ }) => {
  const options = { key_google_maps: 'older-project' };
  await client.open(page, formOf([{ ...text('Place'), type: 'location' }], { options }));
  await page.getByRole('button', { name: 'Get Location' }).click();
  await page.getByRole('searchbox').fill('light');
  await expect(page.getByText('Lighthouse, Kelombari')).toBeVisible();
});

test('the name of a place keeps away from the border of its field', async ({ client, page, phone: _ }) => {
  // Beside the button there is no room for it.
  await page.setViewportSize({ width: 280, height: 844 });
  await client.open(page, formOf([{ ...text('Place'), type: 'location' }]));
  await page.getByRole('button', { name: 'Get Location' }).click();
  await page.getByRole('searchbox').fill('light');
  await page.getByText('Lighthouse, Kelombari').click();
  await page.getByRole('button', { name: 'Confirm Location' }).click();
  // Measures from the top of the box to the words themselves. A range around the contents leaves
  // out the element's own padding, which its bounding box would include and so hide the real
  // distance.
  const distance = await field(page, 'Place')
    .getByText('Lighthouse, Kelombari')
    .evaluate((name) => {
      const words = document.createRange();
      words.selectNodeContents(name);
      return words.getBoundingClientRect().top - name.closest('.box')!.getBoundingClientRect().top;
    });
  expect(distance).toBeGreaterThan(6);
});

test('what the camera and the scanner do not give changes nothing', async ({ client, page, phone }) => {
  // The camera reports a cancelled photo and the scanner returns a code that belongs to no
  // product. Neither may fill its field.
  phone.answer('Camera', 'takePhoto', new PluginError('Cancelled', 'OS-PLUG-CAMR-0006'));
  phone.answer('CapacitorBarcodeScanner', 'scanBarcode', { ScanResult: '0000' });
  await client.open(page, {
    ...harvest,
    posts: {
      2600: {
        meta: {
          custom_form_fields: JSON.stringify([
            { ...text('Bag'), type: 'scan_barcode' },
            { ...text('Portrait', 'yes'), type: 'image' },
          ]),
        },
      },
    },
  });
  await field(page, 'Bag').getByRole('button').click();
  await page.getByRole('button', { name: 'Scan Barcode' }).click();
  await expect(alert(page)).toContainText('Product not found');
  await confirm(page);
  // A failing server gives the same message as a lost network, not 'Product not found'. The
  // product can still be picked from the list afterwards.
  await client.change({ answers: { get_barcode_product: { status: 500 } } });
  await page.getByRole('button', { name: 'Scan Barcode' }).click();
  await expect(alert(page)).toContainText('check your internet connection');
  await confirm(page);
  await page.getByText('Ridge Washed').click();
  await expect(field(page, 'Bag')).toContainText('Ridge Washed');

  await field(page, 'Portrait').getByRole('button', { name: 'Take Photo' }).click();
  await page.locator('ion-action-sheet').getByRole('button', { name: 'Take Photo' }).click();
  await page.locator('ion-action-sheet').waitFor({ state: 'detached' });
  // Unlike an empty text field, the missing required picture does not disable Submit. The tap is
  // answered with an alert, and no request goes out.
  await submit(page).click();
  await expect(alert(page)).toContainText('Please fill all required fields');
  await confirm(page);
  await expect(submit(page)).toBeEnabled();
  expect(await client.requests('post_contact')).toEqual([]);
});

// Each row has the locale, the texts expected on the three wheels and the text of the field, for
// the same day, 2026-03-21. In Persian the wheels use Persian digits while the field writes 21 and
// 2026 in Latin ones.
for (const [locale, wheels, shown] of [
  ['fa-IR', ['مارس', '۲۱', '۲۰۲۶'], 'مارس 21, 2026'],
  // The browser has no such months in Pashto.
  ['ps', ['March', '21', '2026'], 'Mar 21, 2026'],
] as const) {
  test.describe(`on a phone with another calendar (${locale})`, () => {
    // The locale belongs to the browser context, so it is set for the group before its test
    // starts.
    test.use({ locale });

    test('the wheels pick the day that they show', async ({ client, page }) => {
      await client.open(page, formOf([{ ...text('Born'), type: 'date' }]));
      await field(page, 'Born').getByRole('button').click();
      const picker = page.locator('ion-datetime');
      await picker.evaluate((element: HTMLIonDatetimeElement) => (element.value = '2026-03-21'));
      // A list of expected texts is compared in order, one per wheel, so a swapped or additional
      // wheel fails too. The spread makes a mutable copy of the readonly tuple.
      await expect(picker.locator('.option-active')).toHaveText([...wheels]);
      await page.getByRole('button', { name: 'OK' }).click();
      await expect(field(page, 'Born')).toContainText(shown);
    });
  });
}

test.describe('on a narrow phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('a day on the wheels can be confirmed', async ({ client, page }) => {
    await client.open(page, formOf([{ ...text('Born'), type: 'date' }]));
    await field(page, 'Born').getByRole('button').click();
    // A ratio of 1 asks for the whole button to be within the 320 by 568 screen, not just its
    // edge.
    await expect(page.getByRole('button', { name: 'OK' })).toBeInViewport({ ratio: 1 });
  });
});
