/*
 * Picks the topic and the call option for the contact footer from the enquiry category.
 */
import { useTypedSelector } from '#/core/state/hooks';
import { EnquiryCategory } from '#/domain/service/EnquiryCategory';
import { useContactTopic } from '../../useContactTopic';
import { BottomContactView } from '../contact/BottomContactView';

export function EnquiryBottomContactView({ type }: { type: EnquiryCategory }) {
  const topicOf = useContactTopic();
  const takesSupportCalls = useTypedSelector((state) => state.contactCentreConfig.isAppSupportCallAvailable);
  // Calls are offered when something is wrong, and for help only while the contact centre takes
  // support calls. A general enquiry offers none and passes no topic.
  const mayCall =
    type === EnquiryCategory.somethingIsWrong || (type === EnquiryCategory.needSomeHelp && takesSupportCalls);

  return (
    <BottomContactView
      topic={type === EnquiryCategory.general ? undefined : topicOf(type)}
      hasBothChatVoiceButtons={mayCall}
    />
  );
}
