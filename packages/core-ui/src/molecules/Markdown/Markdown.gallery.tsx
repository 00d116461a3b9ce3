/*
 * Shows one text that uses all six heading levels, bold, emphasis, strikethrough, a named
 * character, links and both kinds of list.
 */
import { Markdown } from './Markdown';

/**
 * The lines start at the left edge on purpose: in Markdown, four spaces of indentation can turn a
 * line into code.
 */
const TEXT = `# Two more years
## What it covers
### Soles
#### Seams
##### Zips
###### Laces
We repair or replace **everything** that breaks in *normal* use, ~~once~~ as often as needed: soles &amp; seams.

- Soles that come off
- Seams that open, see [the conditions](https://example.com/terms)
- [A script](javascript:alert(1)) that must not run

1. Bring your shoes
2. Take them home
`;

export default () => <Markdown>{TEXT}</Markdown>;
