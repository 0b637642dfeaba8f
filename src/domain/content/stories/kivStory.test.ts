/*
 * Checks the defaults given to incomplete entries, how a story's id decides whether it was read,
 * and what a logout leaves in the slice.
 */
import { resetStateAfterLogout } from '#/core/state/actionHelpers';
import { createTestStore } from '#testing/createTestStore';
import { deserializeContentfulModel, type StoryEntry } from './KivStory';
import { markStoryAsRead, setAutoplay, setDefaultStory, setKivStories } from './kivStorySlice';

/**
 * Unless a test says otherwise, the id is `e_2`.
 */
const build = (entry: Partial<StoryEntry>, readIds?: string[]) =>
  deserializeContentfulModel({ sys: { id: 'e' }, version: 2, ...entry }, readIds);

// `toMatchObject` looks only at the fields named, but it compares arrays by length too, so
// `buttons: []` demands an empty list.
test.each([
  ['a button needs a label and a link', { ctaButtonLabel: 'Go' }, { detail: { buttons: [] } }],
  ['an animation loops unless editors say no', { shouldLoopAnimation: null }, { detail: { animationLoop: true } }],
  ['a false stays a false', { shouldLoopAnimation: false }, { detail: { animationLoop: false } }],
  ['a picture may be centred', { detailImageResizeMode: 'center' }, { detail: { imageResizeMode: 'center' } }],
  ['or not fit any mode', { detailImageResizeMode: 'stretch' }, { detail: { imageResizeMode: 'contain' } }],
  ['an entry may hold nothing', {}, { order: 0, preview: { title: '', thumbnailUri: '' }, wasViewed: false }],
])('%s', (_, entry, story) => {
  expect(build(entry)).toMatchObject(story);
});

// An empty address counts as missing.
test('an animation without an address is none', () => {
  expect(build({ animationAsset: { url: '' } }).detail).not.toHaveProperty('animation');
});

// The read id `e_2` fits version 2, while version 3 makes `e_3`.
test('a new version of a story is unread', () => {
  expect([build({}, ['e_2']).wasViewed, build({ version: 3 }, ['e_2']).wasViewed]).toEqual([true, false]);
});

// The second 'a' must not be stored twice. The stories also outlast this action, as it resets only
// `autoplay` and `defaultStory`; emptying the list is left to `forgetStories`.
test('a logout keeps what was read and forgets the story that a link asked for', () => {
  const { dispatch, getState } = createTestStore();
  for (const id of ['a', 'b', 'a']) dispatch(markStoryAsRead(id));
  dispatch(setKivStories([build({})]));
  dispatch(setAutoplay(true));
  dispatch(setDefaultStory('spring'));
  dispatch(resetStateAfterLogout());

  expect(getState().kivStory).toMatchObject({
    readStoryIDs: ['a', 'b'],
    stories: [{ id: 'e_2' }],
    autoplay: false,
    defaultStory: null,
  });
});
