import { useResourceController } from '@/locale';
import { QuestionSheet } from '@/ui/modals/QuestionSheet';

const textKeys = { leave: 'Global.Text.YesExit', stay: 'Global.Text.No' } as const;

interface PromptProps {
  isVisible: boolean;
  heading: string;
  description: string;
  /** The player leaves what they were doing. */
  handleActionClose: () => void;
  /** The player stays; also when they close the question. */
  handleActionSuccess: () => void;
}

/** Asks before a half-finished flow is left. */
export function PromptOnBackIconPressModal({
  isVisible,
  heading,
  description,
  handleActionClose,
  handleActionSuccess,
}: PromptProps) {
  const texts = useResourceController(textKeys);
  return (
    <QuestionSheet
      isVisible={isVisible}
      heading={heading}
      question={description}
      likely={{ title: texts.stay, onPress: handleActionSuccess }}
      other={{ title: texts.leave, onPress: handleActionClose }}
      handleClose={handleActionSuccess}
    />
  );
}
