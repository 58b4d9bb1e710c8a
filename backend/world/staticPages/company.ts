/**
 * Builds two pages of markup as text, with the caller's function supplying the address of each
 * picture. The pages are functions and not constants because those addresses are unknown until
 * someone asks for a page; pictureAt then runs once for each picture while the text is put
 * together. It receives a path with the wanted width and height in its query, and its answer goes
 * straight into a quoted attribute, so it must contain no double quotes. The opening pictures also
 * carry for=header in the query, and the address given back has to keep that word for them to be
 * shown from edge to edge.
 */
type PictureAt = (path: string) => string

// A picture with "header" in its address runs from edge to edge.

export const aboutVoyaro = (pictureAt: PictureAt) => `
<img src="${pictureAt('banners/islands-by-ferry.webp?w=1400&h=900&for=header')}" alt="">
<h3>About Voyaro</h3>
<h1>Travel that gives something back</h1>
<p>Voyaro began with a simple wish: to see the whole price of a stay before choosing it. Today we bring hotels, flights, trains, buses and ferries together in one app, and the wish has stayed the same.</p>
<h2>Houses we know</h2>
<p>Many of our hotels work with us directly. They set their own rates, answer your requests themselves and often add a bonus to your stay. Our partners fill in the rest of the map.</p>
<slider url1="${pictureAt('towns/rome.webp?w=600&h=400')}" url2="${pictureAt('towns/prague.webp?w=600&h=400')}" url3="${pictureAt('towns/lisbon.webp?w=600&h=400')}" url4="${pictureAt('towns/paris.webp?w=600&h=400')}"></slider>
<h2>What you can count on</h2>
<ul>
<li><strong>Clear prices.</strong> Taxes and fees are named before you pay.</li>
<li><strong>Cashback.</strong> Members of Rebatica earn cashback and Nivolets with their bookings.</li>
<li><strong>Your bookings at hand.</strong> They stay readable without a connection.</li>
<li><strong>People who answer.</strong> Before, during and after your trip.</li>
</ul>
<IsDesktop><p>Get the app to take your bookings along.</p></IsDesktop>
<h2>Say hello</h2>
<p>We read every message sent to <a href="mailto:care@voyaro.example">care@voyaro.example</a>.</p>
`

/**
 * Only the first picture is marked for the header; the train further down has just its size, 1200
 * by 708, and so stays within the text. Nothing is kept between calls: each one asks pictureAt for
 * both addresses again.
 */
export const sustainability = (pictureAt: PictureAt) => `
<img src="${pictureAt('banners/autumn-cities.webp?w=1400&h=900&for=header')}" alt="">
<h3>Our sustainability contribution</h3>
<h1>Leave a place as you would like to find it</h1>
<p>Every journey leaves a trace. We set aside a part of what we earn with each booking for the landscapes and towns that our guests travel to. It is not added to your price.</p>
<h2>Where it goes</h2>
<ul>
<li><strong>Mountain forests.</strong> Mixed woods are planted where storms have cleared the slopes.</li>
<li><strong>Coasts.</strong> Seagrass meadows are restored and beaches kept clean.</li>
<li><strong>Schools.</strong> Young people in holiday regions learn a trade close to home.</li>
</ul>
<h2>The way there matters most</h2>
<p>That is why our transport search shows trains, buses and ferries beside flights. On many routes the night train saves a night in a hotel as well.</p>
<img src="${pictureAt('travel/train.webp?w=1200&h=708')}" alt="A train on its way through the countryside">
<h2>What you can do</h2>
<ol>
<li>Stay a little longer, and travel a little less often.</li>
<li>Come outside the high season, when places have room to breathe.</li>
<li>Eat, shop and book your tours with the people who live there.</li>
</ol>
<p>Do you know a project that deserves support? <a href="mailto:care@voyaro.example">Tell us about it.</a></p>
`
