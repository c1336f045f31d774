import FileText from 'lucide-react-native/icons/file-text';
import { LoadingDocument } from './LoadingDocument';

const icon = <FileText size={20} color="#333333" />;

export default {
  'icon and name': <LoadingDocument DocumentIcon={icon} fileName="Training plan.pdf" />,
  'name only': <LoadingDocument fileName="Training plan.pdf" />,
  'icon only': <LoadingDocument DocumentIcon={icon} />,
  'a long name': (
    <LoadingDocument
      DocumentIcon={icon}
      fileName="Everything that our group has found out about sleeping well in small tents.pdf"
    />
  ),
};
