/*
 * Turns a plain list of roast notes into a run of numbered, dated posts. The position of a row
 * settles its id, batch number and date: index i becomes post 601 + i, batch 412 - i, dated 2i
 * days before 14 March 2025. The 45 rows so fill ids 601 to 645 and run back from batch 412 to
 * batch 368. A row put in at the top shifts all three for the rows below it, while one added at
 * the end leaves the others as they are. The note serves twice, as the summary and, through prose,
 * as the content.
 */
import type { Id } from '../../src/app/core/data/records';
import type { PostRecord } from '../client/content';
import { prose } from './writing';

/** One line a roast, newest first: the bean, and what the roaster wrote beside it. */
const entries: [string, string][] = [
  ['Ridge, washed', 'First crack at 9:10, like somebody walking on gravel. Pulled it at 10:40.'],
  ['Ridge, natural', 'Plums again. We are keeping this one for ourselves until somebody notices.'],
  ['Strait lot 4', 'Uneven. Blamed the wind, then the drum, then the radio. It was the radio.'],
  ['House blend', 'Six batches before lunch. The last one is always the best and I will never know why.'],
  ['Undertow', 'Took it darker than planned because Pak Wiro was watching.'],
  ['Ridge, washed', 'Rain on the roof at first crack. Could not tell which was which.'],
  ['Peaberry', 'Small, round, rolls off the table. Found eleven under the stove.'],
  ['Reef', 'Lighter by ten seconds. The whole street smelled of oranges.'],
  ['Strait lot 3', 'Good, solid, nothing to say. Some days that is the highest praise.'],
  ['House blend', 'Power cut in batch two. Finished by hand crank, with volunteers.'],
  ['Ridge, honey', 'Sticky chaff everywhere. Delicious, but I will be sweeping until Thursday.'],
  ['Ember', 'Exactly as it should be. Wrote the curve on the wall in case I forget.'],
  ['Undertow', 'Too fast. Fed it to the cold brew jar, where all sins are forgiven.'],
  ['Ridge, washed', 'Maren bit a bean and nodded. That is two nods this year.'],
  ['Sample, new farm', 'Tastes of green apples and ambition. Asked them to send more.'],
  ['House blend', 'Forty kilos for the wedding. The couple met in our queue.'],
  ['Reef', 'Stalled at eight minutes. So did I.'],
  ['Strait lot 4', 'Second try, quieter radio. Much better.'],
  ['Peaberry', 'Sold out before it had cooled.'],
  ['Ridge, natural', 'A tourist asked what we add for the strawberry. Nothing. He did not believe us.'],
  ['Ember', 'Cleaned the chimney first. Found a bird’s nest, moved it, started late. Worth it.'],
  ['Undertow', 'For the ferry crew. They say it keeps the boat straight.'],
  ['House blend', 'Class six came to watch. They counted the cracks out loud: three hundred and nine.'],
  ['Ridge, washed', 'Cold morning, slow drum, sweet cup.'],
  ['Decaf, trial', 'It is possible. I do not say it is necessary.'],
  ['Reef', 'Windows open, dog inside, sun on the tray. No notes.'],
  ['Strait lot 2', 'Old crop. Honest, a little tired. We had a good talk.'],
  ['Ember', 'Let Inaya do it. It was better than mine, and I said so only once.'],
  ['House blend', 'The thermometer broke, so we used our noses, as in the old days of last month.'],
  ['Undertow', 'Smoke as far as the jetty. Three people came to help and stayed for a cup.'],
  ['Ridge, honey', 'Twenty seconds less than last time. That was the whole secret.'],
  ['Peaberry', 'Roasted at night because of the heat. Moths are poor assistants.'],
  ['Reef', 'For the cupping. Hid a tin before the guests arrived.'],
  ['Ridge, natural', 'Eleven days on the beds instead of twelve. You can taste the missing one.'],
  ['House blend', 'Ninety kilos this week. My arms have opinions.'],
  ['Sample, highland', 'Floral, thin. Polite coffee. Sent a polite answer.'],
  ['Ember', 'Found last year’s curve on the wall and followed it. Thank you, me.'],
  ['Undertow', 'Second crack and then not one second longer.'],
  ['Strait lot 1', 'The first sacks after the storm. A little salt on the jute, none in the cup.'],
  ['Ridge, washed', 'Too much chaff for the old fan. The new fan is an old fan from the ferry.'],
  ['Reef', 'Tried the recipe backwards out of curiosity. Do not.'],
  ['House blend', 'Everybody sang. The coffee did not mind.'],
  ['Peaberry', 'Counted them, for a bet. Lost.'],
  ['Ember', 'Quiet day. Roasted one batch and listened to it cool.'],
  ['Ridge, washed', 'First roast of the year. The drum remembered everything.'],
];

/** The roasting diary: many short posts, for a list of several pages. */
export const diary: Record<Id, PostRecord> = Object.fromEntries(
  entries.map(([bean, note], index): [number, PostRecord] => [
    601 + index,
    {
      title: `Batch ${412 - index}: ${bean}`,
      feature_type: 'content-only',
      published_date: dayBefore(index * 2),
      summary: note,
      content: prose(note),
      comment_status: 1,
    },
  ]),
);

/**
 * Counts back from 14 March 2025 and writes the result out in words. The diary passes index * 2,
 * so the third row, at index 2, asks for 4 days and gets 10 March 2025. This has to stay a
 * function declaration: the diary above calls it while the module is still loading, which works
 * because declarations are hoisted. A const arrow in this place would throw there.
 */
function dayBefore(days: number): string {
  // Months count from zero, so 2 is March. The day may drop to zero or below, and Date.UTC then
  // rolls back into earlier months and years: 14 days gives day 0, which is 28 February 2025, and
  // the last row's 88 days gives day -74, which is 16 December 2024.
  const date = new Date(Date.UTC(2025, 2, 14 - days));
  // The date is midnight UTC and must be read in UTC as well. In the local zone of a machine west
  // of Greenwich, 14 March would come out as 13 March. The fixed locale puts the day first,
  // whatever language the machine is set to.
  return date.toLocaleDateString('en-GB', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    timeZone: 'UTC',
  });
}
