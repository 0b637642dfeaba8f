import { ContactDetailScreen } from './detail/ContactDetailScreen';
import { AddContactScreen } from './edit/AddContactScreen';
import { EditContactScreen } from './edit/EditContactScreen';

export const screens = { ContactDetail: ContactDetailScreen, AddContact: AddContactScreen, EditContactScreen };
