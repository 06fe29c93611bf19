/*
 * Shows buttons, icon buttons and title bars in their variants, sizes and states. The theme
 * supplies the icon colour, and the variant list feeds two of the rows. The page keeps no state,
 * and its handlers do nothing, so presses show just the components' own feedback.
 */
import Bell from 'lucide-react-native/icons/bell';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { IconButton } from '@/ui/IconButton';
import { DrawerMenuButton } from '@/ui/screen/DrawerMenuButton';
import { HeaderBackButton } from '@/ui/screen/HeaderBackButton';
import { ScreenHeader } from '@/ui/screen/ScreenHeader';
import { Page, Sample } from '../Page';

/**
 * The order matters: the loading row takes slice(0, 5), which is default to outline and leaves out
 * ghost and link. A variant inserted before ghost would push outline or another one out of that
 * row. The const assertion keeps the literal types that the variant prop is checked against.
 */
const VARIANTS = ['default', 'gradient', 'secondary', 'destructive', 'outline', 'ghost', 'link'] as const;
/**
 * Fills handlers for samples whose press has no effect on the page.
 */
const ignore = () => undefined;

export default function ButtonsPage() {
  const { colors } = useTheme();
  return (
    <Page>
      <Sample title="Variants" row>
        {VARIANTS.map((variant) => (
          <Button key={variant} variant={variant}>
            {variant}
          </Button>
        ))}
      </Sample>
      <Sample title="Sizes, pill" row>
        <Button size="sm">sm</Button>
        <Button>default</Button>
        <Button size="lg">lg</Button>
        <Button pill>pill</Button>
      </Sample>
      <Sample title="Loading, off" row>
        {VARIANTS.slice(0, 5).map((variant) => (
          <Button key={variant} variant={variant} isLoading>
            {variant}
          </Button>
        ))}
        <Button disabled>disabled</Button>
      </Sample>
      <Sample title="Icon buttons: ghost, surface, tinted, back, menu" row>
        {(['ghost', 'surface', 'tinted'] as const).map((variant) => (
          <IconButton key={variant} variant={variant} aria-label={variant}>
            <Bell size={20} color={colors.foreground} />
          </IconButton>
        ))}
        <HeaderBackButton onPress={ignore} accessibilityLabel="Back" />
        <DrawerMenuButton />
      </Sample>
      <Sample title="Title bar">
        <ScreenHeader
          title="A title that is far too long for the one line that it gets"
          onBackPress={ignore}
          right={
            <IconButton aria-label="Notifications">
              <Bell size={20} color={colors.foreground} />
            </IconButton>
          }
        />
        <ScreenHeader title="Alone, without a line" bordered={false} />
      </Sample>
    </Page>
  );
}
