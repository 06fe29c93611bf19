/*
 * Lists the gallery's pages as links, in the order in which the table below names them.
 */
import { Link, type Href } from 'expo-router';
import { Page } from '../Page';

/**
 * Each key is a path segment and must match a route: colors becomes /colors. Because of the cast
 * to Href, a misspelt key compiles and fails only when its link is followed. The value is the
 * link's text.
 */
const PAGES = {
  colors: 'Colours and measures',
  text: 'Text, headings, relative times and counts',
  buttons: 'Buttons and icon buttons',
  inputs: 'Inputs and the search bar',
  cards: 'Cards, people and spoilers',
  chips: 'Badges, tags and filter chips',
  lists: 'Skeletons and paged lists',
  dates: 'Date fields',
  empty: 'Empty states and load errors',
  sheets: 'Sheets and dialogs',
  forms: 'Forms and toasts',
  screen: 'What stands around a screen',
  richtext: 'Markdown and old reviews, hostile texts too',
  editor: 'The Markdown editor',
  device: 'Files, pictures, links and haptics of the device',
  scenes: 'The mascot and its scenes',
};

export default function Contents() {
  return (
    <Page>
      {Object.entries(PAGES).map(([name, title]) => (
        // The types know the app's routes only, not the gallery's.
        <Link key={name} href={`/${name}` as Href} className="text-base text-primary">
          {title}
        </Link>
      ))}
    </Page>
  );
}
