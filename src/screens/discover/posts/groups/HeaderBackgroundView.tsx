import { StyleSheet } from 'react-native';
import { CampaignImage } from '../../thumbs/CampaignImage';

/** A group's cover. Not the banner of campaign pages, which has the same name. */
export const HeaderBackgroundView = ({ uri }: { uri?: string }) =>
  uri ? <CampaignImage source={{ uri }} style={StyleSheet.absoluteFill} /> : null;
