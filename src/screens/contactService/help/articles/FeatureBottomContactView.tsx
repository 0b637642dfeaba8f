/*
 * Turns a help category into the topic for the contact bar through two content lookups: the
 * category gives the topic key, and the key gives the info text.
 */
import { Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { DEFAULT_TOPIC } from '../../chat/state/topics';
import '../../chat/state/topicTexts';
import { BottomContactView } from '../contact/BottomContactView';

const LOG = { squad: Squad.OPS_TECH, journey: Journey.HELP_CENTRE, logNamespace: 'FeatureBottomContactView' };

/** Editors say in the content strings which topic a category belongs to. */
export function FeatureBottomContactView({
  category,
  hasBothChatVoiceButtons,
}: {
  category?: string;
  hasBothChatVoiceButtons: boolean;
}) {
  const translate = useDynamicTranslation();
  // A category without a content string gets the default topic. Without a category the key stays
  // empty and no topic is passed on, although topicRequired is still set.
  const key =
    category && translate(`contactService.helpCentre.featureTopics.${category}`, { ...LOG, fallback: DEFAULT_TOPIC });
  const topic = key
    ? { key, infoText: translate(`contactService.contactCentreTopics.${key}`, { ...LOG, fallback: '' }) }
    : undefined;

  return <BottomContactView topic={topic} topicRequired hasBothChatVoiceButtons={hasBothChatVoiceButtons} />;
}
