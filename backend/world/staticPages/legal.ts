/**
 * Puts together five legal pages as constant texts when the module loads. Each passes its title
 * and body through legalPage, which sets the heading and the notice about sample text in front, so
 * that a page made this way cannot go without the notice. The operator's name, the address and the
 * contact link are filled into the bodies from the constants here, and a change to one reaches the
 * pages that use it. These constants and legalPage have to stay above the pages, because the pages
 * are evaluated at once and would otherwise read them before they are set.
 */
const operator = 'Voyaro Sample Travel GmbH'
/**
 * The one-line form, for use within a sentence. The imprint writes the same address out over
 * several lines, because its line breaks are shown, so a change here has to be made there too.
 */
const address = 'Beispielgasse 1, 8010 Graz, Austria'
/**
 * Finished markup, not a bare address: it can go into a sentence but not into an attribute. The
 * address stands in it twice, as the target and as the visible text, and both must change
 * together.
 */
const care = '<a href="mailto:care@voyaro.example">care@voyaro.example</a>'

/**
 * The body follows the notice without a separator; the line break between them is the one each
 * body begins with. Title and body are inserted unescaped, so a special character such as & has to
 * be written as an entity by the page.
 */
const legalPage = (title: string, body: string) => `
<h1>${title}</h1>
<p><strong>This is a sample text.</strong> It shows how the page looks and has no legal force. The operator of the app provides the real one.</p>${body}`

/**
 * The section numbers are typed into the headings. Inserting or removing a section means
 * renumbering those after it, here up to 8.
 */
export const tos = legalPage(
  'General Terms and Conditions',
  `
<h3>1. Our role</h3>
<p>${operator} (“Voyaro”) arranges stays and transport. The contract for a stay is made between you and the property, that for a journey between you and the carrier.</p>
<h3>2. Bookings and inquiries</h3>
<p>You must be at least 18 years old to book. Your booking is binding once we have confirmed it with a booking number. An inquiry costs nothing and becomes a booking only when both sides have accepted the offer.</p>
<h3>3. Prices and payment</h3>
<p>The total shown before you complete a booking includes VAT. City taxes and resort fees that are due at the property are listed separately. Depending on the offer, you can pay:</p>
<ul>
<li>by credit card or PayPal,</li>
<li>by bank transfer, in full or with a deposit,</li>
<li>with the balances of your Rebatica account.</li>
</ul>
<h3>4. Changes and cancellation</h3>
<p>The cancellation policy of the chosen rate applies. You see it before you pay, and afterwards in the details of your booking. Refunds are made the way you paid.</p>
<h3>5. Cashback and deals</h3>
<p>Cashback and Nivolets are credited after your stay. None are credited for cancelled bookings, or for bookings in which a Nivolet or Tessarin deal is redeemed.</p>
<h3>6. Special requests</h3>
<p>We pass your requests on to the property. They become part of the contract only when the property confirms them.</p>
<h3>7. Liability</h3>
<p>We answer for arranging your booking with care, and the property or carrier for its own services. Your statutory rights as a consumer remain untouched.</p>
<h3>8. Questions</h3>
<p>Write to ${care} and name your booking number.</p>
`,
)

/**
 * Its headings are numbered by hand as well, from 1 to 5. Of the shared constants it uses only the
 * contact link, in the section on the account, so a new operator's name changes nothing here.
 */
export const tou = legalPage(
  'Terms of Use',
  `
<h3>1. Using the app</h3>
<p>The app is free of charge. You may use it to search for and book travel for yourself, and for others who have agreed to it.</p>
<h3>2. Your account</h3>
<p>Keep your details up to date and your password to yourself. If you think that someone else is using your account, change the password and tell us at ${care}.</p>
<h3>3. What is not allowed</h3>
<ul>
<li>Bookings under a false name, or without the intention to travel.</li>
<li>Collecting prices, texts or pictures by automated means.</li>
<li>Anything that disturbs the service for others.</li>
</ul>
<h3>4. Content</h3>
<p>Descriptions and pictures come from the properties and their suppliers. Reviews give the opinions of their authors.</p>
<h3>5. Availability and changes</h3>
<p>Maintenance may interrupt the service for a short time, and older versions of the app may need an update. We announce changes to these terms before they take effect.</p>
`,
)

/**
 * The one page that fills in the address constant, next to the operator's name. Its headings carry
 * no numbers, so sections can be moved or added without touching the others.
 */
export const dataPrivacy = legalPage(
  'Privacy and Cookie Statement',
  `
<h3>Who is responsible</h3>
<p>${operator}, ${address}.</p>
<h3>What we process, and why</h3>
<ul>
<li><strong>Your account:</strong> e-mail address, name, address, language and currency, so that you need not enter them again.</li>
<li><strong>Your bookings:</strong> dates, guests and requests, to arrange your trip.</li>
<li><strong>Payments:</strong> the amount and its state. Card details go directly to the payment provider.</li>
<li><strong>Use of the app:</strong> which screens are opened and which errors occur, to improve it.</li>
</ul>
<h3>Who receives it</h3>
<p>The property or carrier that you book, the payment provider that you choose, and Rebatica if you have connected your account. We do not sell your data.</p>
<h3>Cookies and your device</h3>
<p>The app keeps your session, your settings and your upcoming bookings on your device, so that you can read them without a connection. The pages of payment and transport partners may set cookies of their own.</p>
<h3>How long we keep it</h3>
<p>Your account until you have it deleted, and bookings for as long as tax law requires.</p>
<h3>Your rights</h3>
<p>You can ask for a copy of your data, have it corrected or deleted, and object to its use. Write to ${care}. You may also complain to the data protection authority of your country.</p>
`,
)

/**
 * The steps run from the nearest help to the furthest: the property or carrier, then customer
 * care, then arbitration. The list numbers itself, so their order in the text is what the reader
 * sees.
 */
export const dispute = legalPage(
  'Dispute Resolution',
  `
<p>If something has gone wrong, we would like to put it right.</p>
<ol>
<li>While you are there, tell the property or the carrier. Most things can be solved on the spot.</li>
<li>Write to ${care} with your booking number. We answer within 14 days.</li>
<li>If we cannot agree, you may turn to a consumer arbitration board in your country.</li>
</ol>
<h3>Going to court</h3>
<p>Arbitration is voluntary and does not limit your right to go to court.</p>
`,
)

// A line break within a paragraph is shown as one.
export const imprint = legalPage(
  'Imprint',
  `
<h3>Operator</h3>
<p>${operator}
Beispielgasse 1
8010 Graz
Austria</p>
<h3>Contact</h3>
<p>E-mail: ${care}</p>
<h3>Company details</h3>
<p>Business: travel agency
Register number: FN 000000 x
VAT number: ATU00000000
Managing director: Erika Beispiel</p>
`,
)
