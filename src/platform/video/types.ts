export type VideoFrameProps = {
  /** The address of the player's page. */
  url: string;
  /** What the video is, for screen readers. */
  title: string;
  overScrollMode: 'always' | 'content' | 'never';
  onError: () => void;
};
